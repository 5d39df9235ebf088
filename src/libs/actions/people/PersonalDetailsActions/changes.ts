import type {ChangeOf} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {optimisticMerge} from '@src/libs/server/API';
import type {PersonalDetails, PrivatePersonalDetails} from '@src/types/lodex/people/PersonalDetails';

/** Gives a phone number, or any other login, the form in which people read it. */
export type FormatPhoneNumber = (login: string) => string;

/** Somebody as far as a change of the own details needs to know. */
export type CurrentUser = PersonalDetails & {email?: string};

export const changePublic = (accountID: number, change: ChangeOf<PersonalDetails>) =>
    optimisticMerge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: change});
export const changePrivate = (change: ChangeOf<PrivatePersonalDetails>) => optimisticMerge(LODEXKEYS.PRIVATE_PERSONAL_DETAILS, change);
