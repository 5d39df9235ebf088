import {getSession} from '@src/libs/people/SessionUtils';

/** Protected files open only with the token of the session in their address. */
export function addEncryptedAuthTokenToURL(url: string, hasOtherParameters = false): string {
    return `${url}${hasOtherParameters ? '&' : '?'}encryptedAuthToken=${encodeURIComponent(getSession()?.encryptedAuthToken ?? '')}`;
}
