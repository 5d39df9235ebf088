import {addEncryptedAuthTokenToURL} from '@src/libs/server/addEncryptedAuthTokenToURL';
import {getApiRoot, rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';
import {parseURL} from '@src/libs/basics/parseURL';
import {getLiveAddress} from './keptFiles';

const SHOWN_PROTOCOLS = new Set(['http:', 'https:', 'blob:']);
const SHOWN_DATA = /^data:image\/(?!svg)/i;

/**
 * The address from which a file can be shown; empty for one that must not be opened. Other people write messages and links: only the
 * service itself ever gets the token of the session.
 */
export function getAttachmentAddress(source: string | number | undefined, isAuthTokenRequired = false): string {
    const address = getLiveAddress(String(rewriteUrlOntoApiRoot(source ?? '')));
    if (!address || SHOWN_DATA.test(address)) {
        return address;
    }
    const url = parseURL(address, window.location.href);
    if (!url || !SHOWN_PROTOCOLS.has(url.protocol)) {
        return '';
    }
    const isOwn = url.protocol !== 'blob:' && url.origin === new URL(getApiRoot(), window.location.href).origin;
    const needsToken = isAuthTokenRequired || url.pathname.startsWith('/files/receipts/');
    return needsToken && isOwn && !url.searchParams.has('encryptedAuthToken') ? addEncryptedAuthTokenToURL(address, !!url.search) : address;
}
