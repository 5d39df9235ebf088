/** Addresses of the client's pages, as the rest of the desktop process writes them. */
export const APP_ORIGIN = 'app://-';

/** Where the window finds the pages: always the same, whatever port the page server listens on, since storage belongs to an origin. */
export const PAGE_ORIGIN = 'http://app.localhost';

/** "app://-/settings" as the window loads it. */
export function toPageAddress(address: string): string {
    return address.replace(APP_ORIGIN, PAGE_ORIGIN);
}

/** The client's address for a link that the system handed over; nothing for a text that is no link of the client. */
export function linkToAppAddress(link: string): string | undefined {
    if (!URL.canParse(link) || new URL(link).protocol !== 'new-tallivo:') {
        return undefined;
    }
    const {pathname, search, hash} = new URL(link);
    // Without slashes after the colon, the path begins with none either
    return `${APP_ORIGIN}/${pathname.replace(/^\//, '')}${search}${hash}`;
}

/** The window keeps every address that it loads on disk, so the token of a hand-over link travels apart from it. */
export function takeHandOverToken(address: string): {address: string; token?: string} {
    const url = new URL(address);
    const names = ['shortLivedAuthToken', 'shortLivedToken'];
    const token = names.map((name) => url.searchParams.get(name)).find(Boolean);
    if (!token) {
        return {address};
    }
    // The other parameters stay as they are written: a "+" in a login is no blank.
    const kept = url.search
        .slice(1)
        .split('&')
        .filter((parameter) => !names.includes(parameter.split('=')[0] ?? ''));
    url.search = kept.join('&');
    return {address: url.href, token};
}
