import CONST from '@src/constants/CONST';

const DOMAIN_BASE = new RegExp(CONST.REGEX.DOMAIN_BASE, 'i');

/** @public */
export function addLeadingForwardSlash(path: string): string {
    return path.startsWith('/') ? path : `/${path}`;
}

/** @public */
export function addTrailingForwardSlash(url: string): string {
    return url.endsWith('/') ? url : `${url}/`;
}

/** Path, query and fragment without the slash before them; nothing for a text that is no address. */
export function getPathFromURL(url: string): string {
    if (!URL.canParse(url)) {
        return '';
    }
    const {pathname, search, hash} = new URL(url);
    return `${pathname}${search}${hash}`.slice(1);
}

/** Whether two addresses lead to the same host, with or without "www.". */
export function hasSameTallivoOrigin(a: string, b: string): boolean {
    if (!URL.canParse(a) || !URL.canParse(b)) {
        return false;
    }
    const [hostOfA, hostOfB] = [a, b].map((url) => new URL(url).host.replace(/^www\./i, ''));
    return hostOfA === hostOfB;
}

function splitURL(url: string) {
    const [, base = '', query = '', fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(url) ?? [];
    return {base, query, fragment};
}

/** Sets a parameter of an address; the value goes in as it is. The others keep their places. */
export function appendParam(url: string, name: string, value: string): string {
    const {base, query, fragment} = splitURL(url);
    const parameters = query ? query.split('&') : [];
    const index = parameters.findIndex((parameter) => parameter.startsWith(`${name}=`));
    const changed = parameters.toSpliced(index < 0 ? parameters.length : index, 1, `${name}=${value}`);
    return `${base}?${changed.join('&')}${fragment}`;
}

/** An address with its host as the net spells it: "müller.de" is "xn--mller-kva.de" there. */
export function spellOutHost(address: string): string {
    return address.replace(/^((?:https?:\/\/)?)([^\s/?#:@]+)/i, (whole, scheme: string, host: string) =>
        /\P{ASCII}/u.test(host) && URL.canParse(`https://${host}`) ? `${scheme}${new URL(`https://${host}`).hostname}` : whole,
    );
}

/** The host in an address, without "www."; nothing when there is none. */
export function extractUrlDomain(url: string): string | undefined {
    return DOMAIN_BASE.exec(url)?.[1];
}

/** The value of a parameter of a whole address or of a path. */
export function getSearchParamFromUrl(url: string | undefined, name: string): string | null {
    return url ? new URLSearchParams(splitURL(url).query).get(name) : null;
}

/** Sets the parameters that have a value. */
export function getUrlWithParams(url: string, parameters: Record<string, string | number | boolean | null | undefined>): string {
    const {base, query, fragment} = splitURL(url);
    const search = new URLSearchParams(query);
    for (const [name, value] of Object.entries(parameters)) {
        if (value) {
            search.set(name, String(value));
        }
    }
    return `${base}${search.size > 0 ? `?${search}` : ''}${fragment}`;
}
