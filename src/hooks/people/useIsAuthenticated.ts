/*
 * Tells whether the stored session has a non-empty authToken, whatever the token's type; without a
 * session the answer is false.
 */
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Session} from '@src/types/lodex/people/Session';

const hasToken = (session?: Session) => !!session?.authToken;

export function useIsAuthenticated(): boolean {
    const [isAuthenticated = false] = useLodex(LODEXKEYS.SESSION, {selector: hasToken});
    return isAuthenticated;
}
