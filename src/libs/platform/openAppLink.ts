import CONST from '@src/constants/CONST';
import {environmentURL} from './Environment';
import Navigation from '@src/libs/Navigation/Navigation';
import {parseURL} from '@src/libs/basics/parseURL';
import {isSafeExternalLink} from './openExternalLink';

const OWN_ADDRESSES = [environmentURL, CONST.NEW_TALLIVO_URL, CONST.STAGING_NEW_TALLIVO_URL];
const OWN_ORIGINS = new Set(OWN_ADDRESSES.map((address) => new URL(address).origin));

/** The address behind a link; nothing for one that could run or read something. Other people write links too. */
export function getSafeAddress(href: string | undefined): URL | undefined {
    const address = href ? parseURL(href, environmentURL) : null;
    return address && isSafeExternalLink(address.href) ? address : undefined;
}

/** Opens the client's own pages here, and everything else outside. A path alone is a page of the client. */
export function openAppLink(href: string | undefined) {
    const address = getSafeAddress(href);
    if (!address) {
        return;
    }
    if (OWN_ORIGINS.has(address.origin)) {
        Navigation.navigate(`${address.pathname}${address.search}`.slice(1));
        return;
    }
    // The mail program and the telephone would leave an empty window behind
    window.open(address.href, address.protocol.startsWith('http') ? '_blank' : '_self', 'noopener,noreferrer');
}
