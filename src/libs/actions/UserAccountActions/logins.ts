/*
 * Proves a further login with a code and, when the session's login has no validation date, makes
 * the proved one primary. `validateSecondaryLogin` hands three update lists to `write`; its
 * success list can take in the updates of `becomePrimary`, which in turn take in those of
 * `moveMember`. These helpers read the cache while the request is being built, not when its answer
 * arrives, so the success updates describe the state at that earlier time. Clearing a field's
 * error on a login is a separate, local change.
 */
import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/API';
import {DateUtils} from '@src/libs/DateUtils';
import {errorWithTranslationKey} from '@src/libs/ErrorUtils';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LoginField, LoginList} from '@src/types/lodex/Login';

const {ACCOUNT, LOGIN_LIST, PERSONAL_DETAILS_LIST, SESSION, VALIDATE_ACTION_CODE} = LODEXKEYS;
const {POLICY} = LODEXKEYS.DARUZUZION;

export function clearLoginErrorField(login: string, fieldName: LoginField) {
    // Without this check the merge would create an entry for a login that the list doesn't hold.
    if (Lodex.getCached(LOGIN_LIST)?.[login]) {
        void Lodex.merge(LOGIN_LIST, {[login]: {errorFields: {[fieldName]: null}}});
    }
}

/** In each workspace the member's entry moves to the new login, and so does the ownership. */
function moveMember(accountID: number, oldLogin: string, newLogin: string): LodexUpdate[] {
    return Object.entries(Lodex.getCached(POLICY) ?? {}).flatMap(([key, policy]) => {
        // Membership and ownership are looked at separately: an owner may have no entry in the
        // employee list, and a member need not be the owner. A workspace where neither holds gets
        // no update.
        const member = policy?.employeeList?.[oldLogin];
        const isOwner = policy?.ownerAccountID === accountID;
        if (!policy || (!member && !isOwner)) {
            return [];
        }
        // Null drops the old key while the same member object goes under the new one. Spreading a
        // false or undefined part adds nothing, so an owner without an entry changes just `owner`.
        const change = {
            ...(member && {employeeList: {[oldLogin]: null, [newLogin]: member}}),
            ...(isOwner && {owner: newLogin}),
        };
        return [mergeUpdate(key as `${typeof POLICY}${string}`, change)];
    });
}

/** The login becomes the one by which the account is known. */
function becomePrimary(contactMethod: string, formatPhoneNumber: (login: string) => string): LodexUpdate[] {
    const {accountID, email = ''} = Lodex.getCached(SESSION) ?? {};
    // Without an account ID there is no details entry to address, and with the same login there is
    // nothing to move.
    if (!accountID || email === contactMethod) {
        return [];
    }
    const details = Lodex.getCached(PERSONAL_DETAILS_LIST)?.[accountID];
    // A display name counts as chosen when it is neither the stored login nor the formatted old
    // one. A chosen name such as "Sam" stays; otherwise the name follows the new login.
    const isNamed = !!details?.displayName && details.displayName !== details.login && details.displayName !== formatPhoneNumber(email);
    return [
        mergeUpdate(ACCOUNT, {primaryLogin: contactMethod}),
        mergeUpdate(SESSION, {email: contactMethod}),
        mergeUpdate(PERSONAL_DETAILS_LIST, {
            [accountID]: {login: contactMethod, displayName: isNamed ? details.displayName : formatPhoneNumber(contactMethod)},
        }),
        ...moveMember(accountID, email, contactMethod),
    ];
}

/** Proves with a magic code that a login belongs to the user. The first one that is proved becomes the primary one. */
export function validateSecondaryLogin(
    loginList: LoginList | undefined,
    contactMethod: string,
    validateCode: string,
    formatPhoneNumber: (login: string) => string,
    shouldResetActionCode = false,
) {
    const email = Lodex.getCached(SESSION)?.email ?? '';
    // This goes into both the success and the failure list, so the note that a code was sent ends
    // with either answer. By default it is left alone.
    const resetCode = shouldResetActionCode ? [mergeUpdate(VALIDATE_ACTION_CODE, {validateCodeSent: null})] : [];
    const changeLogin = (change: LoginList[string]) => mergeUpdate(LOGIN_LIST, {[contactMethod]: change});
    // `isLoading: true` comes after the default account data so that it wins over them. Both
    // outcomes set it back to false and end the pending mark. The validation date is the time at
    // which the request was built. Whether the login becomes primary depends on the list the
    // caller passed in: if that is missing, the session's login counts as not validated.
    write(
        WRITE_COMMANDS.VALIDATE_SECONDARY_LOGIN,
        {partnerUserID: contactMethod, validateCode},
        {
            optimisticData: [
                changeLogin({errorFields: {validateLogin: null, validateCodeSent: null}, pendingFields: {validateLogin: 'update'}}),
                mergeUpdate(ACCOUNT, {...CONST.DEFAULT_ACCOUNT_DATA, isLoading: true}),
            ],
            successData: [
                changeLogin({
                    validatedDate: DateUtils.getDBTime(),
                    errorFields: {validateCodeSent: null},
                    pendingFields: {validateLogin: null},
                }),
                mergeUpdate(ACCOUNT, {isLoading: false, validated: true}),
                ...(loginList?.[email]?.validatedDate ? [] : becomePrimary(contactMethod, formatPhoneNumber)),
                ...resetCode,
            ],
            failureData: [
                changeLogin({
                    errorFields: {
                        validateLogin: errorWithTranslationKey('contacts.genericFailureMessages.validateSecondaryLogin'),
                        validateCodeSent: null,
                    },
                    pendingFields: {validateLogin: null},
                }),
                mergeUpdate(ACCOUNT, {isLoading: false}),
                ...resetCode,
            ],
        },
    );
}
