import {TLD_REGEX} from './TLD_REGEX';

const ENTITY = '&amp;|&#x27;';
/** One of a set of characters, or an entity that stands for one. */
const one = (characters: string) => `(?:[${characters}]|${ENTITY})`;

const PORT = ':(?:6553[0-5]|655[0-2]\\d|65[0-4]\\d{2}|6[0-4]\\d{3}|[1-5]\\d{4}|[1-9]\\d{0,3})(?!\\d)';
const AFTER_HOST = `(?:${PORT}|\\b|(?=_))`;
const LABEL = '[a-z\\d](?:[a-z\\d-]{0,61}[a-z\\d])?';
const NO_EMAIL_DOMAIN = '(?!@(?:[a-z\\d-]+\\.)+[a-z]{2,})';

const URL_PROTOCOL_REGEX = '(?:ht|f)tps?:\\/\\/';
const URL_WEBSITE_REGEX = `(?:${URL_PROTOCOL_REGEX})?(?:(?:www\\.)?${LABEL}\\.)+(?:${TLD_REGEX})${AFTER_HOST}${NO_EMAIL_DOMAIN}`;
/** What may follow the host, where `word` stands for the letters and digits. */
const partsAfterHost = (word: string) => ({
    path: `(?:[.,=(+$!*]?\\/${one(`${word}\\-$@.+!*:(),=%~`)}*${one(`${word}\\-~@:%)`)}|\\/)*`,
    query: `\\?${one(`${word}\\-$@.+!*()\\/,=%{}:;[\\]|~`)}+`,
    fragment: `#${one(`${word}\\-$@.+!*()[\\],=%;\\/:~`)}*`,
});
const {path: URL_PATH_REGEX, query: QUERY, fragment: FRAGMENT} = partsAfterHost('\\w');
const REST = `${URL_PATH_REGEX}(?:${QUERY}|${FRAGMENT})*`;
const LOOSE_URL_WEBSITE_REGEX = `${URL_PROTOCOL_REGEX}${LABEL}(?:\\.${LABEL})*${AFTER_HOST}`;
const LOOSE_URL_REGEX = `${LOOSE_URL_WEBSITE_REGEX}${REST}`;
const URL_REGEX = `((${URL_WEBSITE_REGEX})${REST})`;

/** Texts for building expressions that find web addresses; compile them without regard to case. */
export const Url = {
    URL_PROTOCOL_REGEX,
    URL_WEBSITE_REGEX,
    URL_PATH_REGEX,
    URL_PARAM_REGEX: `(?:${QUERY})?`,
    URL_FRAGMENT_REGEX: `(?:${FRAGMENT})?`,
    URL_REGEX,
    URL_REGEX_WITH_REQUIRED_PROTOCOL: URL_REGEX.replace(`(?:${URL_PROTOCOL_REGEX})?`, URL_PROTOCOL_REGEX),
    LOOSE_URL_WEBSITE_REGEX,
    LOOSE_URL_REGEX,
    MARKDOWN_URL_REGEX: `(?:${LOOSE_URL_REGEX}|${URL_REGEX})`,
};

/*
 * The expressions above try the list of domains at every character. Long texts are searched by hand instead: one pass
 * over runs of host characters, with a set for the domains. Both find the same addresses, except that only the search
 * knows letters of all languages.
 */

const LETTER = '\\p{L}\\p{M}\\p{N}';
/** Scripts that put no blank between words, or none before a particle: what follows an address is glued to it. */
const GLUED = ['Han', 'Hiragana', 'Katakana', 'Hangul', 'Thai', 'Lao', 'Khmer', 'Myanmar'].map((script) => `\\p{scx=${script}}`).join('');
const SPACED_LETTER = `(?![${GLUED}])[${LETTER}]`;
/** Letters of both kinds never share a label. */
const HOST = ((label: string) => `${label}(?:\\.${label})*`)(`(?:(?:${SPACED_LETTER}|-)+|[${GLUED}]+)`);

const topLevelDomains = new Set(TLD_REGEX.toLowerCase().split('|'));
const HOST_RUN = new RegExp(`(${URL_PROTOCOL_REGEX})?(${HOST})`, 'giu');
const hostRunAt = new RegExp(HOST_RUN.source, 'iuy');
const PROTOCOL_END = /(?:ht|f)tps?$/i;
const VALID_LABEL = /^[^-](?:.*[^-])?$/;
const portAt = new RegExp(PORT, 'y');
const restAt = (({path, query, fragment}) => new RegExp(`${path}(?:${query}|${fragment})*`, 'iuy'))(partsAfterHost(`${LETTER}_`));
/** The "@" of an e-mail address and the domain after it. */
export const EMAIL_DOMAIN_AT = /@(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}(?![a-z\d-])/iy;

function endAt(expression: RegExp, text: string, position: number): number {
    expression.lastIndex = position;
    return expression.test(text) ? expression.lastIndex : position;
}

function isTopLevelDomain(label: string): boolean {
    if (/^[\w-]*$/.test(label)) {
        return topLevelDomains.has(label.toLowerCase());
    }
    // The list has these in the form that a host is looked up by.
    const address = `http://${label}`;
    return label.length < 64 && URL.canParse(address) && topLevelDomains.has(new URL(address).hostname);
}

/** How much of a label is a top-level domain: all of it, or what stands before one of its hyphens. */
function lengthOfDomain(label: string): number {
    for (let end = label.length; end > 0; end = label.lastIndexOf('-', end - 1)) {
        if (isTopLevelDomain(label.slice(0, end))) {
            return end;
        }
    }
    return 0;
}

/** Where in a run of host characters a host with a known domain begins and ends. */
function findHost(run: string): {start: number; end: number} | undefined {
    let start = -1;
    let found: {start: number; end: number} | undefined;
    let position = 0;
    for (const label of run.split('.')) {
        const domainLength = start >= 0 ? lengthOfDomain(label) : 0;
        if (domainLength > 0) {
            found = {start, end: position + domainLength};
        }
        if (!VALID_LABEL.test(label)) {
            if (found) {
                return found;
            }
            const hyphens = label.length - label.replace(/^-+/, '').length;
            start = /[^-]$/.test(label) ? position + hyphens : -1;
        } else if (start < 0) {
            start = position;
        }
        position += label.length + 1;
    }
    return found;
}

/** Where a host that follows a protocol ends: no label may begin or end with a hyphen. */
function endOfAnyHost(run: string): number {
    let end = 0;
    for (const label of run.split('.')) {
        const valid = /^[^-](?:.*[^-])?/.exec(label)?.[0].length ?? 0;
        if (valid === 0) {
            break;
        }
        end += (end > 0 ? 1 : 0) + valid;
        if (valid < label.length) {
            break;
        }
    }
    return end;
}

/** The address from its start, over its host, up to a ")" that nothing in it opened. */
function readRest(text: string, start: number, hostEnd: number): string {
    const pathStart = endAt(portAt, text, hostEnd);
    const stretch = text.slice(start, endOfStretch(text, pathStart));
    return stretch.slice(0, endAt(restAt, stretch, pathStart - start));
}

const STRETCH_END = new RegExp(
    `[()]|[^${LETTER}_\\-$@.+!*,=%~?#\\{\\}:;[\\]|\\/&]|(?<=(?<![${LETTER}])(?:${SPACED_LETTER})+)[${GLUED}]`,
    'gu',
);

function endOfStretch(text: string, start: number): number {
    let open = 0;
    STRETCH_END.lastIndex = start;
    for (let match = STRETCH_END.exec(text); match; match = STRETCH_END.exec(text)) {
        if (match[0] === '(') {
            open += 1;
        } else if (match[0] !== ')' || open === 0) {
            return match.index;
        } else {
            open -= 1;
        }
    }
    return text.length;
}

export type FoundAddress = {index: number; address: string};

/** Finds the web addresses of a text in which special characters are written as entities. */
export function findAddresses(text: string): FoundAddress[] {
    const found: FoundAddress[] = [];
    if (!text.includes('.') && !text.includes('://')) {
        return found;
    }
    HOST_RUN.lastIndex = 0;
    for (let match = HOST_RUN.exec(text); match; match = HOST_RUN.exec(text)) {
        const [whole, protocol = '', hostCharacters = ''] = match;
        const runStart = match.index + protocol.length;
        // The protocol of the next address may be glued to this host.
        const isGlued = !protocol && text.startsWith('://', match.index + whole.length);
        const run = isGlued ? hostCharacters.replace(PROTOCOL_END, '') : hostCharacters;
        const runEnd = runStart + run.length;
        if (run !== '' && run !== hostCharacters) {
            HOST_RUN.lastIndex = runEnd;
        }
        if (!protocol && !run.includes('.')) {
            continue;
        }
        const host = protocol ? {start: 0, end: endOfAnyHost(run)} : findHost(run);
        if (!host?.end) {
            continue;
        }
        const index = protocol ? match.index : runStart + host.start;
        const hostEnd = runStart + host.end;
        if (!protocol && endAt(EMAIL_DOMAIN_AT, text, hostEnd) > hostEnd) {
            HOST_RUN.lastIndex = runEnd;
            continue;
        }
        // After "@" stands the domain of an e-mail address; it has no path.
        const address = text[index - 1] === '@' ? text.slice(index, hostEnd) : readRest(text, index, hostEnd);
        found.push({index, address});
        HOST_RUN.lastIndex = index + address.length;
    }
    return found;
}

/** The address that begins exactly at a position, as far as it reaches. */
export function readAddress(text: string, position: number): string | undefined {
    hostRunAt.lastIndex = position;
    const [, protocol = '', host] = hostRunAt.exec(text) ?? [];
    if (!host) {
        return undefined;
    }
    const found = protocol ? {start: 0, end: endOfAnyHost(host)} : findHost(host);
    if (!found?.end || found.start > 0) {
        return undefined;
    }
    const hostEnd = position + protocol.length + found.end;
    return readRest(text, position, hostEnd);
}

/** Whether a text is one address and nothing else. */
export function isAddress(text: string): boolean {
    return readAddress(text, 0) === text;
}
