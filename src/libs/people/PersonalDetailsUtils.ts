import {sortBy} from 'es-toolkit';
import {hashText} from '@commonkit/hashText';
import {Str} from '@commonkit/str';
import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexData} from '@src/types/lodex/Request';
import type {Address, PersonalDetails, PersonalDetailsList, PrivatePersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import {translateLocal} from '@src/libs/formats/Localize';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';

const {PERSONAL_DETAILS_LIST} = LODEXKEYS;

const getList = () => Lodex.getCached(PERSONAL_DETAILS_LIST) ?? {};

/** People by their login in small letters. Who was made up for a write that failed gives way to the account that is known since. */
export function indexByLogin(list: PersonalDetailsList): ReadonlyMap<string, PersonalDetails> {
    const people = Object.values(list).flatMap((details) => (details?.login ? [[details.login.toLowerCase(), details] as const] : []));
    return new Map(sortBy(people, [([, {isOptimisticPersonalDetail}]) => !isOptimisticPersonalDetail]));
}

/** Made anew only when somebody's details have changed. */
let index: {list: PersonalDetailsList; byLogin: ReadonlyMap<string, PersonalDetails>} | undefined;

/** Who has an e-mail address or phone login, as far as this client knows. */
export function personalDetailsForLogin(login: string): PersonalDetails | undefined {
    const list = getList();
    if (index?.list !== list) {
        index = {list, byLogin: indexByLogin(list)};
    }
    return index.byLogin.get(login.toLowerCase());
}

/** A stored name as people read it: that of somebody who has given none is their login, which may be a phone number. */
export function readDisplayName(stored = ''): string {
    // Accounts that were joined to another keep a mark before their name.
    const name = Str.removeSMSDomain(stored.replace(CONST.REGEX.MERGED_ACCOUNT_PREFIX, ''));
    return CONST.REGEX.DIGITS_AND_PLUS.test(name) ? formatPhoneNumber(name) : name;
}

/** What to call somebody: the display name, or else the given text, or else that it is hidden. */
export function defaultDisplayName(
    details: PersonalDetails | null | undefined,
    defaultText = '',
    shouldFallbackToHidden = true,
    shouldAddCurrentUserPostfix = false,
): string {
    const name = readDisplayName(details?.displayName) || defaultText || (shouldFallbackToHidden ? translateLocal('common.hidden') : '');
    return name && shouldAddCurrentUserPostfix ? `${name} (${translateLocal('common.you')})` : name;
}

/** The display name, or the login as people read it. */
export function resolveDisplayNameOrFallback(details: PersonalDetails | null | undefined): string {
    return defaultDisplayName(details, formatPhoneNumber(details?.login));
}

interface DetailsOfAccounts {
    accountIDs: readonly number[];
    currentUserAccountID: number;
    /** Calls the user "You". */
    shouldChangeUserDisplayName?: boolean;
}

/** The people behind account IDs, in their order; those that this client does not know are left out. */
export function getDetailsOfAccounts({
    accountIDs,
    currentUserAccountID,
    shouldChangeUserDisplayName = false,
}: DetailsOfAccounts): PersonalDetails[] {
    const list = getList();
    return accountIDs.flatMap((accountID) => {
        const details = list[accountID];
        if (!details) {
            return [];
        }
        const isRenamed = shouldChangeUserDisplayName && accountID === currentUserAccountID;
        return isRenamed ? [{...details, displayName: translateLocal('common.you')}] : [details];
    });
}

export function getLoginsOfAccounts(accountIDs: readonly number[]): string[] {
    const list = getList();
    return accountIDs.flatMap((accountID) => list[accountID]?.login ?? []);
}

/** Stands in for the account of a login until the service has named it. The same login always gives the same ID. */
export const generateAccountID = (login: string) => hashText(login);

/** The account of each login, in order; one that this client does not know gets an ID that stands in. */
export function getAccountIDsOfLogins(logins: readonly string[]): number[] {
    return logins.map((login) => personalDetailsForLogin(login)?.accountID ?? generateAccountID(login));
}

/** The accounts that the service has not named yet. Both lists name the same people in the same order. */
export function findNewAccounts(logins: readonly string[], accountIDs: readonly number[]) {
    const list = getList();
    const isNamed = (accountID: number) => !!list[accountID] && !list[accountID].isOptimisticPersonalDetail;
    const positions = accountIDs.flatMap((accountID, position) => (isNamed(accountID) ? [] : [position]));
    return {
        newAccountIDs: positions.flatMap((position) => accountIDs[position] ?? []),
        newLogins: positions.flatMap((position) => logins[position] ?? []),
    };
}

/**
 * Shows new people at once. What was made up for them goes when the service has accepted, since it names them itself; it stays with what
 * was refused, which would bear no name without it.
 */
export function buildOptimisticPersonalDetails(
    logins: readonly string[],
    accountIDs: readonly number[],
    formatLogin: (login: string) => string = formatPhoneNumber,
): Required<Pick<LodexData, 'optimisticData' | 'successData'>> {
    const people = logins.flatMap((login, position) => {
        const accountID = accountIDs[position];
        return accountID === undefined ? [] : [{login, accountID, displayName: formatLogin(login), isOptimisticPersonalDetail: true}];
    });
    const changes = <Change>(changeOf: (person: PersonalDetails) => Change) =>
        Object.fromEntries(people.map((person) => [person.accountID, changeOf(person)]));
    return {
        optimisticData: [
            mergeUpdate(
                PERSONAL_DETAILS_LIST,
                changes((person) => person),
            ),
        ],
        successData: [
            mergeUpdate(
                PERSONAL_DETAILS_LIST,
                changes(() => null),
            ),
        ],
    };
}

/** The name that somebody is shown by: first and last name, or else the login. */
export function buildDisplayName(
    login: string,
    {firstName = '', lastName = ''}: Pick<PersonalDetails, 'firstName' | 'lastName'>,
    formatLogin: (login: string) => string = formatPhoneNumber,
): string {
    return Str.joinNames(firstName, lastName) || formatLogin(login);
}

export function joinStreetLines(line1 = '', line2 = ''): string {
    return line2 ? `${line1}\n${line2}` : line1;
}

/** The address where the user lives now: the one that was set last. */
export function pickCurrentAddress(details: PrivatePersonalDetails | undefined): Address | undefined {
    return details?.addresses?.findLast(({current}) => current);
}
