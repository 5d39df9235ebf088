/*
 * Compares the token type inside the selector, so the component receives a boolean and not the
 * session.
 */
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Session} from '@src/types/lodex/people/Session';

const isAnonymous = (session?: Session) => session?.authTokenType === CONST.AUTH_TOKEN_TYPES.ANONYMOUS;

/** Whether somebody looks at public rooms without an account. */
export function useIsAnonymousUser(): boolean {
    // The default covers an undefined value: until a session is known, nobody counts as anonymous.
    const [isAnonymousUser = false] = useLodex(LODEXKEYS.SESSION, {selector: isAnonymous});
    return isAnonymousUser;
}
