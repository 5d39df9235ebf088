import type {ChangeOf} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {optimisticMerge} from '@src/libs/server/API';
import type {PersonalDetails, PrivateField, PrivatePersonalDetails, PublicField} from '@src/types/lodex/people/PersonalDetails';

/** Gives a phone number, or any other login, the form in which people read it. */
export type FormatPhoneNumber = (login: string) => string;

/** Somebody as far as a change of the own details needs to know. */
export type CurrentUser = PersonalDetails & {email?: string};

/** What the service refuses goes back, and its row on the profile says so until that is put away. */
const REFUSED = {error: 'common.genericErrorMessage'} as const;

export const changePublic = (accountID: number, field: PublicField, change: ChangeOf<PersonalDetails>) =>
    optimisticMerge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: change}, {path: [`${accountID}`], errorFields: [field], ...REFUSED});
export const changePrivate = (field: PrivateField, change: ChangeOf<PrivatePersonalDetails>) =>
    optimisticMerge(LODEXKEYS.PRIVATE_PERSONAL_DETAILS, change, {errorFields: [field], ...REFUSED});
