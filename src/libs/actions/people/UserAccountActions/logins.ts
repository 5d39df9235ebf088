/*
 * Proves further logins with a code and clears errors from their entries. validateSecondaryLogin
 * hands the write its optimistic, success and failure updates together. They mark the login and
 * the account as busy, then settle both whichever way the answer goes. Errors end up under the
 * login's errorFields, where clearLoginErrorField removes them one field at a time.
 */
import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';
import {asFallback} from '@src/libs/server/Network/waitingWrites/fallbacks';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import type {LoginField, LoginList} from '@src/types/lodex/people/Login';
import {becomePrimary} from './becomePrimary';

const {ACCOUNT, LOGIN_LIST, SESSION, VALIDATE_ACTION_CODE} = LODEXKEYS;

export function clearLoginErrorField(login: string, fieldName: LoginField) {
    // A merge into an absent entry would create one, and the list would then show a login that the
    // user does not have.
    if (Lodex.getCached(LOGIN_LIST)?.[login]) {
        void Lodex.merge(LOGIN_LIST, {[login]: {errorFields: {[fieldName]: null}}});
    }
}

/** Proves with a magic code that a login belongs to the user. The first one that is proved becomes the primary one. */
export function validateSecondaryLogin(
    loginList: LoginList | undefined,
    contactMethod: string,
    validateCode: string,
    formatPhoneNumber: (login: string) => string,
    shouldResetActionCode = false,
) {
    // The current default login. If its entry in `loginList` has no validatedDate, or there is no
    // such entry, the login being proved takes its place.
    const email = Lodex.getCached(SESSION)?.email ?? '';
    // Added to the success and the failure data alike, since a code that has been tried is not to
    // be used again either way.
    const resetCode = shouldResetActionCode ? [mergeUpdate(VALIDATE_ACTION_CODE, {validateCodeSent: null})] : [];
    const changeLogin = (change: LoginList[string]) => mergeUpdate(LOGIN_LIST, {[contactMethod]: change});
    // All updates are built now and not when the answer comes. validatedDate is thus the time of
    // the call, and becomePrimary works from the session and workspaces cached at this moment. Its
    // changes wait in the success data, so a refusal has nothing of them to undo.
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
                ...(loginList?.[email]?.validatedDate ? [] : (becomePrimary(contactMethod, formatPhoneNumber).optimisticData ?? [])),
                ...resetCode,
            ],
            failureData: [
                changeLogin({errorFields: {validateCodeSent: null}, pendingFields: {validateLogin: null}}),
                // The service knows whether it is the code or the login
                asFallback(
                    changeLogin({
                        errorFields: {validateLogin: errorWithTranslationKey('contacts.genericFailureMessages.validateSecondaryLogin')},
                    }),
                ),
                mergeUpdate(ACCOUNT, {isLoading: false}),
                ...resetCode,
            ],
        },
    );
}
