import {parseURL} from '@src/libs/basics/parseURL';

/** The address of a page of the web, whole or beginning at the client's own; nothing for a script, a file or no address at all. */
export function getWebAddress(url: unknown): string | undefined {
    const address = typeof url === 'string' && url ? parseURL(url, window.location.href) : null;
    return address && ['http:', 'https:'].includes(address.protocol) ? address.href : undefined;
}
