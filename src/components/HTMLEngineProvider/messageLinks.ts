import CONST from '@src/constants/CONST';
import {environmentURL} from '@src/libs/Environment';
import Navigation from '@src/libs/Navigation/Navigation';

const OUTSIDE_PROTOCOLS = new Set(['http:', 'https:', 'mailto:', 'tel:']);
const OWN_ADDRESSES = [environmentURL, CONST.NEW_TALLIVO_URL, CONST.STAGING_NEW_TALLIVO_URL];
const OWN_ORIGINS = new Set(OWN_ADDRESSES.map((address) => new URL(address).origin));

/** The address behind a link in a message; nothing for one that could run or read something. Other people write them. */
export function getSafeAddress(href: string | undefined): URL | undefined {
    const address = href ? URL.parse(href, environmentURL) : null;
    return address && OUTSIDE_PROTOCOLS.has(address.protocol) ? address : undefined;
}

/** Opens a link of a message: the client's own pages here, everything else outside. */
export function openMessageLink(href: string | undefined) {
    const address = getSafeAddress(href);
    if (!address) {
        return;
    }
    if (OWN_ORIGINS.has(address.origin)) {
        Navigation.navigate(`${address.pathname}${address.search}`.slice(1));
        return;
    }
    window.open(address.href, address.protocol === 'mailto:' ? '_self' : '_blank', 'noopener,noreferrer');
}
