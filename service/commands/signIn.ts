import {PLAIN_COMMANDS, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {AUTH_TOKEN_TYPES} from '@src/constants/wire';
import type {Answer, Call, Handlers} from '../Command';
import {mergeUpdate, type Fields} from '../records';
import {settle} from '../newcomers';

const WRONG_CODE = 'validateCodeForm.error.incorrectMagicCode';
const WRONG_SECOND_FACTOR = 'passwordForm.error.incorrect2fa';

/** Errors are keyed by the time they happened, in microseconds. */
function errorNow(text: string): Fields {
    return {[Date.now() * 1000]: text};
}

function refused(error: string): Answer {
    return {jsonCode: 402, message: 'Not authorised', lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {errors: errorNow(error)})]};
}

/** Opens a session, and gives the device what it needs to renew it. */
function signIn(call: Call, accountID: number, {isSupport = false, validated = true} = {}): Answer {
    const {service, change} = call;
    const {accounts, world} = service;
    if (!world.hasClients(accountID)) {
        accounts.changePrivate(change, accountID, {validated});
        settle(world, change, accountID, false);
    } else if (validated) {
        accounts.changePrivate(change, accountID, {validated: true});
    }
    const email = accounts.loginOf(accountID);
    const tokens = accounts.addToken(change, {accountID, isSupport});
    return {
        ...tokens,
        accountID,
        email,
        lodexData: [
            mergeUpdate(LODEXKEYS.SESSION, {
                ...tokens,
                accountID,
                email,
                authTokenType: isSupport ? AUTH_TOKEN_TYPES.SUPPORT : null,
                creationDate: Date.now(),
            }),
            mergeUpdate(LODEXKEYS.ACCOUNT, {primaryLogin: email, validated: accounts.private(accountID)?.validated ?? false, errors: null}),
            mergeUpdate(LODEXKEYS.CREDENTIALS, {login: email, ...accounts.addDevice(change, accountID)}),
        ],
    };
}

function signInWithCode(call: Call, login: string): Answer {
    const {service, change, text} = call;
    const {accounts} = service;
    const accountID = accounts.find(login);
    const account = accountID === undefined ? undefined : accounts.private(accountID);
    const secondFactor = text('twoFactorAuthCode');
    if (accountID === undefined) {
        return refused(WRONG_CODE);
    }
    if (account?.requiresTwoFactorAuth) {
        if (accounts.codes.get(accounts.normalize(login)) !== text('validateCode')) {
            return refused(WRONG_CODE);
        }
        if (!secondFactor) {
            return {lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {requiresTwoFactorAuth: true, errors: null})]};
        }
        if (!accounts.isRightSecondFactor(change, accountID, secondFactor)) {
            return refused(WRONG_SECOND_FACTOR);
        }
    }
    return accounts.takeCode(login, text('validateCode')) ? signIn(call, accountID) : refused(WRONG_CODE);
}

function sendCode({service, accountID, text}: Call): Answer | void {
    const login = text('email') || service.accounts.loginOf(accountID);
    if (service.accounts.find(login) === undefined) {
        return {jsonCode: 404, message: 'No such account'};
    }
    service.accounts.sendCode(service.accounts.normalize(login));
}

function authenticate({service, change, text}: Call): Answer {
    const accountID = service.accounts.accountOfDevice(text('partnerUserID'), text('partnerUserSecret'));
    if (accountID === undefined) {
        return {jsonCode: 401, message: '401 Not authorized'};
    }
    return {...service.accounts.addToken(change, {accountID}), accountID, email: service.accounts.loginOf(accountID)};
}

/** Hand-over links carry the token of a session that is open elsewhere. */
function signInWithToken(isSupport: boolean) {
    return (call: Call): Answer => {
        const token = call.service.accounts.tokenOf(call.text('shortLivedAuthToken') || call.text('authToken'));
        return token ? signIn(call, token.accountID, {isSupport}) : {jsonCode: 401, message: '401 Not authorized'};
    };
}

/** Commands that need no session. */
export const signInHandlers: Handlers = {
    [PLAIN_COMMANDS.LOG]: () => {},
    [PLAIN_COMMANDS.AUTHENTICATE]: authenticate,
    [READ_COMMANDS.BEGIN_SIGNIN]: ({service, text}) => {
        const {accounts} = service;
        const login = accounts.normalize(text('email'));
        const accountID = accounts.find(login);
        if (accountID !== undefined) {
            accounts.sendCode(login);
        }
        const account = accountID === undefined ? undefined : accounts.private(accountID);
        const primaryLogin = accountID === undefined ? login : accounts.loginOf(accountID);
        return {
            lodexData: [
                mergeUpdate(LODEXKEYS.CREDENTIALS, {login}),
                mergeUpdate(LODEXKEYS.ACCOUNT, {
                    primaryLogin,
                    validated: accountID !== undefined && (account?.validated ?? true),
                    accountExists: accountID !== undefined,
                    isSecondaryLogin: primaryLogin !== login,
                    isSAMLEnabled: false,
                    isSAMLRequired: false,
                    hasEmailDeliveryFailure: false,
                    smsDeliveryFailureStatus: {hasSMSDeliveryFailure: false},
                    // Told only after the magic code, so that nobody learns it by trying addresses.
                    requiresTwoFactorAuth: false,
                }),
            ],
        };
    },
    [WRITE_COMMANDS.SIGN_UP_USER]: (call) => {
        const {accounts, world} = call.service;
        const login = accounts.normalize(call.text('email'));
        if (!/^\S+@\S+$/.test(login) || accounts.find(login) !== undefined) {
            return {jsonCode: 400, message: 'This login cannot be signed up'};
        }
        const accountID = accounts.create(call.change, login);
        accounts.changePrivate(call.change, accountID, {validated: false});
        if (call.text('preferredLocale')) {
            call.change.setOwn(accountID, LODEXKEYS.NVP_PREFERRED_LOCALE, call.text('preferredLocale'));
        }
        settle(world, call.change, accountID, true);
        accounts.sendCode(login);
        return {lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {primaryLogin: login, accountExists: true, validated: false})]};
    },
    [WRITE_COMMANDS.SIGN_IN_USER]: (call) => signInWithCode(call, call.text('email')),
    [WRITE_COMMANDS.SIGN_IN_USER_WITH_LINK]: (call) => signInWithCode(call, call.service.accounts.loginOf(Number(call.text('accountID')))),
    [READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN]: signInWithToken(false),
    [READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN]: signInWithToken(true),
    [WRITE_COMMANDS.REQUEST_NEW_VALIDATE_CODE]: sendCode,
    [WRITE_COMMANDS.RESEND_VALIDATE_CODE]: sendCode,
    [WRITE_COMMANDS.REQUEST_UNLINK_VALIDATION_LINK]: sendCode,
    // Nobody here has a second login that could go, so only the link's code counts.
    [WRITE_COMMANDS.UNLINK_LOGIN]: ({service, text}) =>
        service.accounts.takeCode(service.accounts.loginOf(Number(text('accountID'))), text('validateCode')) ? {} : refused(WRONG_CODE),
    [WRITE_COMMANDS.RESET_SMS_DELIVERY_FAILURE_STATUS]: () => ({
        lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {smsDeliveryFailureStatus: {hasSMSDeliveryFailure: false}})],
    }),
    [SIDE_EFFECT_REQUEST_COMMANDS.LOG_OUT]: ({change, authToken}) => {
        change.note(`token_${authToken}`, null);
        return {hasOldDeckAuthCookies: false};
    },
};
