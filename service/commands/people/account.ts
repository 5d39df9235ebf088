import CONST from '@src/constants/CONST';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, noDelegate, noLimitedDelegate, notLocked, refuse, signedIn} from '../../access';
import type {Answer, Call, Handlers} from '../../Command';
import {expensesOf, reportOf, settleStandIns} from '../../books';
import {fieldsAt, mergeUpdate} from '../../store/records';
import {closeCardsOf} from '../cards/own/closeCard';
import {errorNow, WRONG_CODE} from '../errors';
import {findFiled} from '../expenses/changing/filed';
import {deleteFiled, mayDelete, settleOrDrop} from '../expenses/changing/removing';
import {bankAccountsOf, walletOf} from '../payments/accounts';
import {giveUpAccounts} from '../payments/lostAccounts';
import {keepAnAdmin} from '../reports/keepAnAdmin';
import {retireFromWorkspaces} from '../workspaces/closedAccounts';
import {renameLogin} from './renameLogin';
import {endDelegations, validateLogin} from './security';

const {STATUS_NUM, TYPE} = CONST.REPORT;

function refuseLogin(login: string, field: string, text: string): Answer {
    return {
        jsonCode: 402,
        message: 'Not authorised',
        lodexData: [mergeUpdate(LODEXKEYS.LOGIN_LIST, {[login]: {errorFields: {[field]: errorNow(text)}}})],
    };
}

/** The code that the default login was sent proves who asks. */
function addContactMethod({service, change, accountID, text}: Call<'partnerUserID' | 'validateCode'>): Answer | void {
    const {accounts} = service;
    const login = accounts.normalize(text('partnerUserID'));
    if (!accounts.takeCode(accounts.loginOf(accountID), text('validateCode'))) {
        return refuseLogin(login, 'addedLogin', WRONG_CODE);
    }
    const owner = accounts.find(login);
    if (owner !== undefined && owner !== accountID) {
        return refuseLogin(login, 'addedLogin', 'contacts.genericFailureMessages.addContactMethod');
    }
    change.mergeOwn(accountID, LODEXKEYS.LOGIN_LIST, {[login]: {partnerUserID: login, validatedDate: ''}});
}

/** Somebody else may hold the login by now. Whoever deletes it stays signed in, also when it has let them in. */
function deleteContactMethod({service, change, accountID, authToken, text}: Call<'partnerUserID'>): Answer | void {
    const {accounts} = service;
    const login = accounts.normalize(text('partnerUserID'));
    if (login === accounts.loginOf(accountID)) {
        return {jsonCode: 403, message: 'The default login stays'};
    }
    change.mergeOwn(accountID, LODEXKEYS.LOGIN_LIST, {[login]: null});
    const secondaryLogins = (accounts.private(accountID)?.secondaryLogins ?? []).filter((other) => other !== login);
    accounts.changePrivate(change, accountID, {secondaryLogins});
    accounts.endSessionsOpenedBy(change, accountID, login, accounts.tokenOf(authToken)?.device);
}

/** The account is known by this login from now on, also to its other devices. The old one still leads to it. */
function takeDefaultLogin(call: Call, login: string) {
    const {service, change, accountID} = call;
    const {accounts} = service;
    const oldLogin = accounts.loginOf(accountID);
    const {secondaryLogins = [], formerLogins = []} = accounts.private(accountID) ?? {};
    accounts.changePrivate(change, accountID, {
        secondaryLogins: [...secondaryLogins.filter((other) => other !== login), oldLogin],
        formerLogins: [...new Set([...formerLogins, oldLogin])],
        validated: true,
    });
    renameLogin(call, oldLogin, login);
    change.tell(accountID, LODEXKEYS.ACCOUNT, {primaryLogin: login});
    change.tell(accountID, LODEXKEYS.SESSION, {email: login});
}

function setDefaultContactMethod(call: Call<'partnerUserID'>): Answer | void {
    const {accounts} = call.service;
    const login = accounts.normalize(call.text('partnerUserID'));
    // One that has gone into another account since then would take that one's rights along
    if (!accounts.isProven(call.accountID, login) || (accounts.find(login) ?? call.accountID) !== call.accountID) {
        return {jsonCode: 403, message: 'The login is not validated'};
    }
    if (login !== accounts.loginOf(call.accountID)) {
        takeDefaultLogin(call, login);
    }
}

/** The first login that is proved becomes the default one. */
function validateContactMethod(call: Call<'partnerUserID' | 'validateCode'>): Answer | void {
    const {accounts} = call.service;
    const oldLogin = accounts.loginOf(call.accountID);
    const login = accounts.normalize(call.text('partnerUserID')) || oldLogin;
    const isFirst = login !== oldLogin && !accounts.isProven(call.accountID, oldLogin);
    const error = validateLogin(call);
    if (error) {
        return refuseLogin(login, 'validateLogin', error);
    }
    if (isFirst) {
        takeDefaultLogin(call, login);
    }
}

/** What nobody has been asked to look at goes with the account, but for charges that the company answers for. */
function deleteDrafts(call: Call) {
    const {service, change, accountID} = call;
    const {world} = service;
    for (const report of world.homesOf(accountID, 'report_').flatMap((reportID) => reportOf(world, reportID) ?? [])) {
        if (report.type === TYPE.EXPENSE && report.statusNum === STATUS_NUM.OPEN && report.ownerAccountID === accountID) {
            for (const expense of expensesOf(world, report.reportID).filter((candidate) => mayDelete(call, candidate, report))) {
                deleteFiled(call, findFiled(call, expense.transactionID));
            }
            settleOrDrop(call, report);
        }
    }
    for (const [key] of world.vault.entries(`${accountID}`, LODEXKEYS.DARUZUZION.TRANSACTION)) {
        change.setOwn(accountID, key, null);
    }
}

/** Nobody waits for the sender who was to approve in their place. */
function endVacationsWith({service: {accounts, world}, change, accountID}: Call) {
    for (const otherID of Object.keys(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)).map(Number)) {
        const {delegate} = fieldsAt(world.vault.read(`${otherID}`, LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE));
        if (delegate === accounts.loginOf(accountID)) {
            change.mergeOwn(otherID, LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE, {creator: null, delegate: null});
        }
    }
}

/** Whoever has left can't come back by an old session. The logins are free for a new account, which gets neither money nor sidekars of the old. */
function closeAccount(call: Call): Answer {
    const {service, change, accountID} = call;
    if ((walletOf(service.world, accountID).currentBalance ?? 0) > 0) {
        const errors = errorNow('transferAmountPage.notHereSubTitle');
        return {jsonCode: 402, message: 'The wallet holds money', lodexData: [mergeUpdate(LODEXKEYS.FORMS.CLOSE_ACCOUNT_FORM, {errors})]};
    }
    deleteDrafts(call);
    endVacationsWith(call);
    retireFromWorkspaces(call);
    endDelegations(call);
    closeCardsOf(call, accountID);
    service.accounts.close(change, accountID);
    giveUpAccounts(call, (methodID) => Object.hasOwn(bankAccountsOf(service.world, accountID), methodID));
    service.world.homesOf(accountID, 'report_').forEach((reportID) => keepAnAdmin(call, reportID));
    return {lodexData: [mergeUpdate(LODEXKEYS.FORMS.CLOSE_ACCOUNT_FORM, {isLoading: false, success: 'closed'})]};
}

/** Reports are approved in every workspace, so the delegate has to be in all of them. */
function setVacationDelegate(call: Call<'overridePolicyDiffWarning' | 'vacationDelegateEmail'>): Answer | void {
    const {service, change, accountID, text} = call;
    const {accounts, world} = service;
    const typed = accounts.normalize(text('vacationDelegateEmail'));
    const delegateID = accounts.find(typed);
    // Workspaces know their members by their default logins only
    const delegate = delegateID === undefined ? typed : accounts.loginOf(delegateID);
    if (delegateID === undefined && world.index.accountOfLogin.has(typed)) {
        refuse('This account is closed');
    }
    if (delegateID === accountID) {
        refuse('Nobody stands in for themselves');
    }
    const isMissing = world
        .homesOf(accountID, 'policy_')
        .map((policyID) => fieldsAt(world.view(accountID, `${LODEXKEYS.DARUZUZION.POLICY}${policyID}`)))
        .some((policy) => policy.type !== CONST.POLICY.TYPE.PERSONAL && !fieldsAt(policy, 'employeeList')[delegate]);
    if (isMissing && text('overridePolicyDiffWarning') !== 'true') {
        return {jsonCode: CONST.JSON_CODE.POLICY_DIFF_WARNING, message: 'Not on all workspaces'};
    }
    change.mergeOwn(accountID, LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE, {creator: accounts.loginOf(accountID), delegate});
    settleStandIns(call);
}

/** What belongs to an account as a whole: its logins, who stands in for its owner, and its end. */
export const accountHandlers: Handlers = {
    [WRITE_COMMANDS.ADD_NEW_CONTACT_METHOD]: allow(noDelegate, notLocked, addContactMethod),
    [WRITE_COMMANDS.VALIDATE_SECONDARY_LOGIN]: allow(noLimitedDelegate, validateContactMethod),
    [WRITE_COMMANDS.DELETE_CONTACT_METHOD]: allow(noDelegate, notLocked, deleteContactMethod),
    [WRITE_COMMANDS.SET_CONTACT_METHOD_AS_DEFAULT]: allow(noDelegate, notLocked, setDefaultContactMethod),
    [WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION]: allow(signedIn, ({change, accountID, text}) =>
        change.mergeOwn(accountID, LODEXKEYS.ACCOUNT, {isSubscribedToNewsletter: text('isSubscribed') === 'true'}),
    ),
    [SIDE_EFFECT_REQUEST_COMMANDS.SET_VACATION_DELEGATE]: allow(noDelegate, notLocked, setVacationDelegate),
    [WRITE_COMMANDS.DELETE_VACATION_DELEGATE]: allow(noDelegate, (call) => {
        call.change.mergeOwn(call.accountID, LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE, {creator: null, delegate: null});
        settleStandIns(call);
    }),
    [WRITE_COMMANDS.CLOSE_ACCOUNT]: allow(noDelegate, notLocked, closeAccount),
};
