import Lodex, {mergeUpdate} from '@lodex';
import type {ChangeOf} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import {joinUpdates, write} from '@src/libs/server/API';
import {asFallback} from '@src/libs/server/Network/waitingWrites/fallbacks';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Login, LoginList} from '@src/types/lodex/people/Login';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {becomePrimary} from './becomePrimary';

const {ACCOUNT, LOGIN_LIST, PENDING_CONTACT_ACTION, VALIDATE_ACTION_CODE} = LODEXKEYS;

const changeLogin = (contactMethod: string, change: ChangeOf<Login> | null) => mergeUpdate(LOGIN_LIST, {[contactMethod]: change});
const goBackToList = (backTo?: string) => Navigation.goBack(getUrlWithBackToParam(ROUTES.SETTINGS_CONTACT_METHODS, backTo));

/** Sends a magic code to a login, to find out whether it is the user's. */
export function requestContactMethodValidateCode(contactMethod: string) {
    const settled = {pendingFields: {validateCodeSent: null}};
    void write(
        WRITE_COMMANDS.REQUEST_CONTACT_METHOD_VALIDATE_CODE,
        {email: contactMethod},
        {
            optimisticData: [
                changeLogin(contactMethod, {
                    validateCodeSent: false,
                    errorFields: {validateCodeSent: null, validateLogin: null},
                    pendingFields: {validateCodeSent: 'update'},
                }),
            ],
            successData: [changeLogin(contactMethod, {...settled, validateCodeSent: true})],
            failureData: [
                changeLogin(contactMethod, {
                    ...settled,
                    validateCodeSent: false,
                    errorFields: {
                        validateCodeSent: errorWithTranslationKey('contacts.genericFailureMessages.requestContactMethodValidateCode'),
                    },
                }),
            ],
        },
    );
}

/** Takes a login off the account. It stays in the list, struck through, until the service has agreed. */
export function deleteContactMethod(contactMethod: string, loginList: LoginList, backTo?: string) {
    const login = loginList[contactMethod];
    void write(
        WRITE_COMMANDS.DELETE_CONTACT_METHOD,
        {partnerUserID: contactMethod},
        {
            optimisticData: [changeLogin(contactMethod, {partnerUserID: '', errorFields: null, pendingFields: {deletedLogin: 'delete'}})],
            successData: [changeLogin(contactMethod, null)],
            failureData: [
                changeLogin(contactMethod, {
                    ...login,
                    errorFields: {
                        ...login?.errorFields,
                        deletedLogin: errorWithTranslationKey('contacts.genericFailureMessages.deleteContactMethod'),
                    },
                    pendingFields: {deletedLogin: null},
                }),
            ],
        },
    );
    goBackToList(backTo);
}

/** Adds a login. The code went to the default one and proves who asks; the new login is proved later. */
export function addNewContactMethod(contactMethod: string, validateCode = '') {
    void write(
        WRITE_COMMANDS.ADD_NEW_CONTACT_METHOD,
        {partnerUserID: contactMethod, validateCode},
        {
            optimisticData: [
                changeLogin(contactMethod, {partnerUserID: contactMethod, validatedDate: '', errorFields: {addedLogin: null}}),
                mergeUpdate(ACCOUNT, {isLoading: true}),
            ],
            successData: [
                mergeUpdate(PENDING_CONTACT_ACTION, {
                    contactMethod: null,
                    validateCodeSent: null,
                    actionVerified: true,
                    errorFields: {actionVerified: null},
                }),
                mergeUpdate(ACCOUNT, {isLoading: false}),
            ],
            failureData: [
                mergeUpdate(ACCOUNT, {isLoading: false}),
                mergeUpdate(VALIDATE_ACTION_CODE, {validateCodeSent: null}),
                // The service says what is wrong with the login or the code, but not why nobody may add one, or when it gives no answer.
                asFallback(
                    changeLogin(contactMethod, {
                        errorFields: {addedLogin: errorWithTranslationKey('contacts.genericFailureMessages.addContactMethod')},
                    }),
                ),
            ],
        },
    );
}

/** Makes a login the one that the account is known by, here at once; all of it comes back when the service refuses. */
export function setContactMethodAsDefault(contactMethod: string, formatPhoneNumber: (login: string) => string, backTo?: string) {
    const settled = {pendingFields: {defaultLogin: null}};
    void write(
        WRITE_COMMANDS.SET_CONTACT_METHOD_AS_DEFAULT,
        {partnerUserID: contactMethod},
        joinUpdates(becomePrimary(contactMethod, formatPhoneNumber), {
            optimisticData: [changeLogin(contactMethod, {pendingFields: {defaultLogin: 'update'}, errorFields: {defaultLogin: null}})],
            successData: [changeLogin(contactMethod, settled)],
            failureData: [
                changeLogin(contactMethod, {
                    ...settled,
                    errorFields: {defaultLogin: errorWithTranslationKey('contacts.genericFailureMessages.setDefaultContactMethod')},
                }),
            ],
        }),
    );
    goBackToList(backTo);
}

/** Remembers which login is about to be added while the user looks for the code. */
export function setPendingContactMethod(contactMethod: string) {
    void Lodex.set(PENDING_CONTACT_ACTION, {contactMethod});
}

export function clearPendingContactAction() {
    void Lodex.set(PENDING_CONTACT_ACTION, null);
}

/** Puts a refused login away: the service never had it. */
export function clearNewContactMethodError(contactMethod: string) {
    if (!isEmptyObject(Lodex.getCached(LOGIN_LIST)?.[contactMethod]?.errorFields?.addedLogin)) {
        void Lodex.merge(LOGIN_LIST, {[contactMethod]: null});
    }
}
