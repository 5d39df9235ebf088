import Log from '@src/libs/diagnostics/Log';

/** Others can write links and send them; a script or a file must not open from one. */
const OUTSIDE_PROTOCOLS = new Set(['http:', 'https:', 'mailto:', 'tel:']);

export function isSafeExternalLink(url: string): boolean {
    return URL.canParse(url) && OUTSIDE_PROTOCOLS.has(new URL(url).protocol);
}

/** Opens an address in the user's browser or mail program. */
export function openExternalLink(url: string) {
    if (!isSafeExternalLink(url)) {
        Log.warn('[Link] An address of this kind is not opened');
        return;
    }
    window.open(url, '_blank', 'noopener,noreferrer');
}
