/*
 * Sends the requests with which a visitor signs in or signs up by e-mailed code or magic link. No
 * result is returned to the caller: each request carries lists of Lodex updates, and the outcome
 * is read from the stored account, credentials and session. The stored credentials also link the
 * calls, since the login and the last accepted code are taken from there when a later request is
 * built. A sign-in with a second factor therefore relies on an earlier successful call that stored
 * the code.
 */
import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {read, write} from '@src/libs/server/API';
import {getDeviceInfoWithID} from '@src/libs/platform/device/DeviceIdentity';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getSession, isAnonymousUser} from '@src/libs/people/SessionUtils';
import type {Account} from '@src/types/lodex/people/Account';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {ParametersOf} from '@src/types/commands';
import {blameService} from './blameService';

const {AUTO_AUTH_STATE, DEFAULT_ACCOUNT_DATA, FORMS} = CONST;
const {ACCOUNT, CREDENTIALS, SESSION} = LODEXKEYS;

type LoadingForm = Account['loadingForm'];

/**
 * The defaults are spread first, so that the loading fields after them win over whatever the
 * defaults hold.
 */
const begin = (loadingForm: LoadingForm) => mergeUpdate(ACCOUNT, {...DEFAULT_ACCOUNT_DATA, isLoading: true, loadingForm});
/**
 * The change is spread last and is merged together with the end of loading, so a form never stops
 * loading before its errors are there.
 */
const end = (change: Partial<Account> = {}) => mergeUpdate(ACCOUNT, {isLoading: false, loadingForm: null, ...change});

const getCredentials = () => Lodex.getCached(CREDENTIALS);

/** Removes the made-up person as whom a visitor without an account was known. */
function buildLodexDataToCleanUpAnonymousUser(): LodexUpdate[] {
    // The session is read while the lists are being built, before the request goes out. After a
    // successful sign-in it would name the new person, and the wrong entry would be removed.
    const session = getSession();
    // An empty list adds nothing when it is spread into the success data. Without an account ID
    // there is no key to remove.
    if (!isAnonymousUser(session) || !session?.accountID) {
        return [];
    }
    return [mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, {[session.accountID]: null})];
}

/** Asks what the service knows of a login. Its reply decides which step of signing in comes next. */
export function beginSignIn(email: string) {
    // Success wipes the stored code, because signIn would otherwise send a code from an earlier
    // attempt along with a second factor.
    read(
        READ_COMMANDS.BEGIN_SIGNIN,
        {email},
        {
            optimisticData: [
                mergeUpdate(ACCOUNT, {...DEFAULT_ACCOUNT_DATA, isLoading: true, message: null, loadingForm: FORMS.LOGIN_FORM}),
            ],
            successData: [end(), mergeUpdate(CREDENTIALS, {validateCode: null})],
            failureData: [end({errors: errorWithTranslationKey('loginForm.cannotGetAccountDetails')})],
        },
    );
}

/** Creates an account for the login that is being signed in. */
export function signUpUser(preferredLocale?: string | null) {
    write(
        WRITE_COMMANDS.SIGN_UP_USER,
        {email: getCredentials()?.login, preferredLocale: preferredLocale ?? null},
        {
            optimisticData: [mergeUpdate(ACCOUNT, {...DEFAULT_ACCOUNT_DATA, isLoading: true})],
            successData: [mergeUpdate(ACCOUNT, {isLoading: false}), ...buildLodexDataToCleanUpAnonymousUser()],
            failureData: [mergeUpdate(ACCOUNT, {isLoading: false}), blameService('common.error.login')],
        },
    );
}

/**
 * An empty string counts as no code, which matters because signInWithValidateCode passes '' by
 * default.
 */
const getCodeForm = (twoFactorAuthCode?: string) => (twoFactorAuthCode ? FORMS.VALIDATE_TFA_CODE_FORM : FORMS.VALIDATE_CODE_FORM);

/** Signs in with the magic code that the login was sent. An account with a second factor asks for it afterwards: then that code alone is enough. */
export async function signIn(validateCode?: string, preferredLocale?: string | null, twoFactorAuthCode?: string): Promise<void> {
    const deviceInfo = await getDeviceInfoWithID();
    // Read after the wait, so that a login or code stored in the meantime is the one that is sent.
    const credentials = getCredentials();
    const parameters: ParametersOf<'SigninUser'> = {
        twoFactorAuthCode,
        email: credentials?.login,
        preferredLocale: preferredLocale ?? null,
        deviceInfo,
    };
    if (validateCode || twoFactorAuthCode) {
        // Example: signIn('123456') sends that code and stores it on success. signIn(undefined,
        // 'en', '654321') then sends 654321 as the second factor with the stored 123456. With
        // neither code the field is left out altogether.
        parameters.validateCode = validateCode || credentials?.validateCode;
    }
    await write(WRITE_COMMANDS.SIGN_IN_USER, parameters, {
        optimisticData: [begin(getCodeForm(twoFactorAuthCode))],
        successData: [
            end(),
            // The same code goes along with the second factor.
            ...(validateCode ? [mergeUpdate(CREDENTIALS, {validateCode})] : []),
            ...buildLodexDataToCleanUpAnonymousUser(),
        ],
        failureData: [end(), blameService('common.error.login')],
    });
}

/** Signs in with the account and code of a magic link. */
export async function signInWithValidateCode(
    accountID: number,
    code: string,
    preferredLocale?: string | null,
    twoFactorAuthCode = '',
): Promise<void> {
    const deviceInfo = await getDeviceInfoWithID();
    // With a second factor the code argument is ignored in favour of the one stored by the first
    // successful call.
    const validateCode = twoFactorAuthCode ? getCredentials()?.validateCode : code;
    // Besides the account, autoAuthState follows the attempt from SIGNING_IN to JUST_SIGNED_IN or
    // FAILED.
    await write(
        WRITE_COMMANDS.SIGN_IN_USER_WITH_LINK,
        {accountID, validateCode, twoFactorAuthCode, preferredLocale: preferredLocale ?? null, deviceInfo},
        {
            optimisticData: [begin(getCodeForm(twoFactorAuthCode)), mergeUpdate(SESSION, {autoAuthState: AUTO_AUTH_STATE.SIGNING_IN})],
            successData: [
                end(),
                mergeUpdate(CREDENTIALS, {accountID, validateCode}),
                mergeUpdate(SESSION, {autoAuthState: AUTO_AUTH_STATE.JUST_SIGNED_IN}),
                ...buildLodexDataToCleanUpAnonymousUser(),
            ],
            failureData: [end(), blameService('common.error.login'), mergeUpdate(SESSION, {autoAuthState: AUTO_AUTH_STATE.FAILED})],
        },
    );
}

/** Has a new magic code sent. */
export function resendValidateCode(login = getCredentials()?.login) {
    // isLoading stays untouched here. Only loadingForm marks the wait, and finallyData resets it
    // whatever the outcome.
    write(
        WRITE_COMMANDS.REQUEST_NEW_VALIDATE_CODE,
        {email: login},
        {
            optimisticData: [mergeUpdate(ACCOUNT, {errors: null, loadingForm: FORMS.RESEND_VALIDATE_CODE_FORM})],
            failureData: [
                mergeUpdate(ACCOUNT, {errors: errorWithTranslationKey('contacts.genericFailureMessages.requestContactMethodValidateCode')}),
            ],
            finallyData: [mergeUpdate(ACCOUNT, {loadingForm: null})],
        },
    );
}

/** Whether the form that asks for the code waits for its answer. */
export function isValidateCodeFormSubmitting(account: Account | undefined): boolean {
    const form = account?.requiresTwoFactorAuth ? FORMS.VALIDATE_TFA_CODE_FORM : FORMS.VALIDATE_CODE_FORM;
    // isLoading alone is not enough, since beginSignIn sets it too, with LOGIN_FORM. A missing
    // account gives false.
    return !!account?.isLoading && account.loadingForm === form;
}
