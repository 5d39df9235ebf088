/*
 * Joins two stored records into one object: the session gives the account's ID and email, and that
 * ID then picks the user's entry from the list of personal details.
 */
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Session} from '@src/types/lodex/people/Session';

export type CurrentUserPersonalDetails = PersonalDetails & {email?: string};

const getUser = (session?: Session) => ({accountID: session?.accountID ?? CONST.DEFAULT_NUMBER_ID, email: session?.email});
/**
 * Stands in while the session's value is undefined, so that the destructuring in the hook doesn't
 * throw.
 */
const NOBODY = getUser();

/** What others may know of the signed-in user, and the address of the account. */
export function useCurrentUserPersonalDetails(): CurrentUserPersonalDetails {
    const [{accountID, email} = NOBODY] = useLodex(LODEXKEYS.SESSION, {selector: getUser});
    const [details] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST, {selector: (list) => list?.[accountID]}, [accountID]);
    // The session's values come after the spread, so they win over fields of the same name in the
    // details.
    return {...details, accountID, email};
}
