/*
 * Handles the commands that open, renew and end sessions, along with signing up and unlinking a
 * login. A usual sign-in starts with BEGIN_SIGNIN, which tells the client about the login and may
 * send a code, and goes on in signInWithCode, which checks that code and hands over to signIn.
 * Tokens from elsewhere reach signIn by way of signInWithToken. Accounts, codes and tokens are
 * held by service.accounts, and changes to them are passed along with the change of the call.
 * Refusals over codes go through refused, which puts the error under ACCOUNT.
 */
import {PLAIN_COMMANDS, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {AUTH_TOKEN_TYPES, SAML_LOGIN_PATH} from '@src/constants/wire';
import type {Answer, Call, Handlers} from '../Command';
import {mergeUpdate, type Fields} from '../records';
import {settle} from '../newcomers';

const WRONG_CODE = 'validateCodeForm.error.incorrectMagicCode';
const EXPIRED_CODE = 'validateCodeForm.error.expiredMagicCode';
const WRONG_SECOND_FACTOR = 'passwordForm.error.incorrect2fa';

/** Errors are keyed by the time they happened, in microseconds. */
function errorNow(text: string): Fields {
    return {[Date.now() * 1000]: text};
}

function refused(error: string): Answer {
    return {jsonCode: 402, message: 'Not authorised', lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {errors: errorNow(error)})]};
}

/** Opens a session, and gives the device what it needs to renew it. */
function signIn(call: Call, accountID: number, {isSupport = false, hasCode = true} = {}): Answer {
    const {service, change} = call;
    const {accounts, world} = service;
    if (!world.hasClients(accountID)) {
        settle(world, change, accountID, false);
    }
    // A code proves the login; a token from elsewhere leaves that open
    accounts.changePrivate(change, accountID, {validated: hasCode || accounts.private(accountID)?.validated !== false});
    const email = accounts.loginOf(accountID);
    // Made once and given out twice: as plain fields of the answer and within the session that is
    // merged on the client.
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

/**
 * The checks run in a fixed order: account, expiry, second factor, and takeCode last. An expired
 * code therefore gets its own message and is not reported as a wrong one.
 */
function signInWithCode(call: Call, login: string): Answer {
    const {service, change, text} = call;
    const {accounts} = service;
    const accountID = accounts.find(login);
    const account = accountID === undefined ? undefined : accounts.private(accountID);
    const secondFactor = text('twoFactorAuthCode');
    if (accountID === undefined) {
        return refused(WRONG_CODE);
    }
    if (accounts.hasExpiredCode(login)) {
        return refused(EXPIRED_CODE);
    }
    if (account?.requiresTwoFactorAuth) {
        // The code is only compared here and not taken, because the client sends it again together
        // with the second factor. Taking it now would leave nothing for takeCode at the end.
        if (accounts.codes.get(accounts.normalize(login)) !== text('validateCode')) {
            return refused(WRONG_CODE);
        }
        if (!secondFactor) {
            // The code was right but the second factor is still missing. No session is opened; the
            // client is told to ask for the factor and to repeat the command with both.
            return {lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {requiresTwoFactorAuth: true, errors: null})]};
        }
        if (!accounts.isRightSecondFactor(change, accountID, secondFactor)) {
            return refused(WRONG_SECOND_FACTOR);
        }
    }
    return accounts.takeCode(login, text('validateCode')) ? signIn(call, accountID) : refused(WRONG_CODE);
}

function sendCode({service, accountID, text}: Call): Answer | void {
    // Without an email in the call, the code goes to the login of the account that makes it.
    const login = text('email') || service.accounts.loginOf(accountID);
    if (service.accounts.find(login) === undefined) {
        return {jsonCode: 404, message: 'No such account'};
    }
    service.accounts.sendCode(service.accounts.normalize(login));
}

function authenticate({service, change, text}: Call): Answer {
    // Renews a session with the device's id and secret instead of a code. The new token comes back
    // in the answer alone, with no update for the stored session.
    const accountID = service.accounts.accountOfDevice(text('partnerUserID'), text('partnerUserSecret'));
    if (accountID === undefined) {
        return {jsonCode: 401, message: '401 Not authorized'};
    }
    return {...service.accounts.addToken(change, {accountID}), accountID, email: service.accounts.loginOf(accountID)};
}

/** Hand-over links carry the token of a session that is open elsewhere. */
function signInWithToken(isSupport: boolean) {
    return (call: Call): Answer => {
        // The short-lived token is looked at first, and authToken only if that is empty. Either
        // one must be known to the accounts, or the answer is 401.
        const token = call.service.accounts.tokenOf(call.text('shortLivedAuthToken') || call.text('authToken'));
        return token ? signIn(call, token.accountID, {isSupport, hasCode: false}) : {jsonCode: 401, message: '401 Not authorized'};
    };
}

function sendUnlinkLink({service, text}: Call): Answer | void {
    const {accounts} = service;
    const login = accounts.normalize(text('email'));
    const accountID = accounts.find(login);
    // Only a secondary login can be unlinked. The one that loginOf gives for the account is turned
    // down like an unknown one.
    if (accountID === undefined || accounts.loginOf(accountID) === login) {
        return {jsonCode: 404, message: 'No such login'};
    }
    // Has to come before the link is put together, since the link takes its code from
    // accounts.codes.
    accounts.sendCode(login);
    service.say(`Link that unlinks ${login}: /u/${accountID}/${accounts.codes.get(login)}`);
}

/** The code of the link says which of the account's logins goes. */
function unlinkLogin({service, change, text}: Call): Answer | void {
    const {accounts} = service;
    const accountID = Number(text('accountID'));
    const logins = accounts.private(accountID)?.secondaryLogins ?? [];
    // The call names the account but not the login, so the code is tried on one secondary login
    // after the other. The search stops at the first that accepts it, and with none the list stays
    // as it was.
    const unlinked = logins.find((login) => accounts.takeCode(login, text('validateCode')));
    if (!unlinked) {
        return refused(WRONG_CODE);
    }
    accounts.changePrivate(change, accountID, {secondaryLogins: logins.filter((login) => login !== unlinked)});
}

function resetDeliveryFailure({service, change, text}: Call): Answer {
    const {accounts} = service;
    const accountID = accounts.find(text('login'));
    // Only smsBlocked outlasts a reset; the answer then carries the time to wait as JSON within a
    // text. An unknown login is answered like one that is not blocked.
    const isBlocked = accountID !== undefined && accounts.private(accountID)?.deliveryFailure === 'smsBlocked';
    if (accountID !== undefined && !isBlocked) {
        accounts.changePrivate(change, accountID, {deliveryFailure: undefined});
    }
    const status = {hasSMSDeliveryFailure: isBlocked, message: isBlocked ? JSON.stringify({hours: 2, minutes: 5}) : ''};
    return {lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {smsDeliveryFailureStatus: status})]};
}

/** Stands for a company's own sign-in page, which knows everybody and sends them back at once. */
function signInWithCompany({service, change, text}: Call): Answer {
    const accountID = service.accounts.find(text('email'));
    if (accountID === undefined || !service.accounts.private(accountID)?.singleSignOn) {
        return {jsonCode: 404, message: 'No single sign-on for this login'};
    }
    // The token travels in the address under shortLivedAuthToken, the name that signInWithToken
    // reads. URLSearchParams escapes it and the email, so a plus sign in a login survives the
    // trip.
    const {authToken} = service.accounts.addToken(change, {accountID});
    return {url: `/transition?${new URLSearchParams({email: service.accounts.loginOf(accountID), shortLivedAuthToken: authToken})}`};
}

/**
 * Handlers are keyed by the bare command, so the leading part of the path has to go.
 */
const SAML_COMMAND = SAML_LOGIN_PATH.replace('api/', '');

/** Commands that need no session. */
export const signInHandlers: Handlers = {
    // Accepted and answered with nothing.
    [PLAIN_COMMANDS.LOG]: () => {},
    [PLAIN_COMMANDS.AUTHENTICATE]: authenticate,
    [READ_COMMANDS.BEGIN_SIGNIN]: ({service, text}) => {
        const {accounts} = service;
        const login = accounts.normalize(text('email'));
        const accountID = accounts.find(login);
        const account = accountID === undefined ? undefined : accounts.private(accountID);
        const primaryLogin = accountID === undefined ? login : accounts.loginOf(accountID);
        const deliveryFailure = account?.deliveryFailure;
        // A code goes out only to a primary login that can be reached. For a secondary login, a
        // failed delivery or an unknown login none is sent, and the answer below tells the client
        // which case it is.
        if (accountID !== undefined && primaryLogin === login && !deliveryFailure) {
            accounts.sendCode(login);
        }
        return {
            lodexData: [
                mergeUpdate(LODEXKEYS.CREDENTIALS, {login}),
                mergeUpdate(LODEXKEYS.ACCOUNT, {
                    primaryLogin,
                    validated: accountID !== undefined && (account?.validated ?? true),
                    accountExists: accountID !== undefined,
                    isSecondaryLogin: primaryLogin !== login,
                    isSAMLEnabled: !!account?.singleSignOn,
                    isSAMLRequired: account?.singleSignOn === 'required',
                    hasEmailDeliveryFailure: deliveryFailure === 'email',
                    smsDeliveryFailureStatus: {hasSMSDeliveryFailure: deliveryFailure?.startsWith('sms') ?? false, message: ''},
                    // Told only after the magic code, so that nobody learns it by trying addresses.
                    requiresTwoFactorAuth: false,
                }),
            ],
        };
    },
    [WRITE_COMMANDS.SIGN_UP_USER]: (call) => {
        const {accounts, world} = call.service;
        const login = accounts.normalize(call.text('email'));
        // Asks for something on both sides of an @ and no blanks. A login that is already taken
        // gets the same answer as a malformed one.
        if (!/^\S+@\S+$/.test(login) || accounts.find(login) !== undefined) {
            return {jsonCode: 400, message: 'This login cannot be signed up'};
        }
        const accountID = accounts.create(call.change, login);
        // Stays false until the code sent below is used: signIn then sets validated to true.
        accounts.changePrivate(call.change, accountID, {validated: false});
        if (call.text('preferredLocale')) {
            call.change.setOwn(accountID, LODEXKEYS.NVP_PREFERRED_LOCALE, call.text('preferredLocale'));
        }
        settle(world, call.change, accountID, true);
        accounts.sendCode(login);
        return {lodexData: [mergeUpdate(LODEXKEYS.ACCOUNT, {primaryLogin: login, accountExists: true, validated: false})]};
    },
    [WRITE_COMMANDS.SIGN_IN_USER]: (call) => signInWithCode(call, call.text('email')),
    // The link carries an account id and no login, so the login is looked up first. From there on
    // the checks are the same as for a typed code.
    [WRITE_COMMANDS.SIGN_IN_USER_WITH_LINK]: (call) => signInWithCode(call, call.service.accounts.loginOf(Number(call.text('accountID')))),
    [READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN]: signInWithToken(false),
    [READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN]: signInWithToken(true),
    [WRITE_COMMANDS.REQUEST_NEW_VALIDATE_CODE]: sendCode,
    [WRITE_COMMANDS.RESEND_VALIDATE_CODE]: sendCode,
    [WRITE_COMMANDS.REQUEST_UNLINK_VALIDATION_LINK]: sendUnlinkLink,
    [WRITE_COMMANDS.UNLINK_LOGIN]: unlinkLogin,
    [WRITE_COMMANDS.RESET_SMS_DELIVERY_FAILURE_STATUS]: resetDeliveryFailure,
    [SAML_COMMAND]: signInWithCompany,
    [SIDE_EFFECT_REQUEST_COMMANDS.LOG_OUT]: ({change, authToken}) => {
        // Clears the token of this call only, so sessions with other tokens are not touched.
        change.note(`token_${authToken}`, null);
        return {hasOldDeckAuthCookies: false};
    },
};
