import {omit} from 'es-toolkit';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ACHData} from '@src/types/lodex/payments/BankAccount';
import {adminOf, noLimitedDelegate, notLocked, when} from '../../access';
import {policyOf, settleWorkspace} from '../../books';
import type {Books} from '../../books';
import type {Answer, Call} from '../../Command';
import {endLostPayments} from '../expenses/deciding/paying';
import {fieldsAt, merged, mergeUpdate} from '../../store/records';
import type {World} from '../../store/World';
import {tellAdmins} from '../workspaces/workspace';
import {bankAccountsOf} from './accounts';

const {REIMBURSEMENT_ACCOUNT, BANK_ACCOUNT_LIST, DARUZUZION} = LODEXKEYS;
const {STATE, STEP, TYPE} = CONST.BANK_ACCOUNT;
const {UPDATE_ACH_ACCOUNT} = CONST.REPORT.ACTIONS.TYPE.POLICY_CHANGE_LOG;
const {PERSONAL_INFO_STEP, BENEFICIAL_OWNER_INFO_STEP} = REIMBURSEMENT_ACCOUNT_INPUT_IDS;

/** A message that asks a director for their details. */
export interface SignerRequest {
    signerID: number;
    reportID: string;
    reportActionID: string;
}

/** A workspace's business account, from its first step on. Only `achData` ever reaches a client. */
export interface Setup {
    achData: ACHData;
    /** Who began it, and in whose list of accounts it stands. */
    holderID?: number;
    /** Whose name, birthday and address it holds; the holder's, unless another admin has gone on with it. */
    requestorID?: number;
    /** The account was chosen after a login at its bank, and not typed in. */
    isFromBankLogin?: boolean;
    /** The test amounts in cents, and how often they were guessed wrongly. */
    deposits?: number[];
    wrongAttempts?: number;
    /** The identity check has no result yet. */
    isIdentityInReview?: boolean;
    /** In other currencies: the directors who have answered, the messages that ask the others, and since when it is under review. */
    signerIDs?: number[];
    signerRequests?: SignerRequest[];
    submittedAt?: number;
}

export const MAX_ATTEMPTS = 5;

const KEY_PREFIX = 'bankSetup_';
const keyOf = (policyID: string) => `${KEY_PREFIX}${policyID}`;

/** The workspaces that have begun to set up an account. */
export const policyIDsWithSetup = (world: World) => world.vault.entries('service', KEY_PREFIX).map(([key]) => key.slice(KEY_PREFIX.length));

/** What is known of a workspace's account. One that was chosen from somebody's list has had no steps here. */
export function setupOf(world: World, policyID: string): Setup {
    const kept: Partial<Setup> = fieldsAt(world.vault.read('service', keyOf(policyID)));
    const {achAccount, outputCurrency} = policyOf(world, policyID) ?? {};
    const {achData, holderID = 0} = kept;
    if (achAccount?.bankAccountID && achAccount.bankAccountID !== achData?.bankAccountID) {
        const {bankAccountID, accountNumber, addressName, bankName} = achAccount;
        return {achData: {policyID, bankAccountID, accountNumber, addressName, bankName, state: STATE.OPEN, currentStep: STEP.ENABLE}};
    }
    // It is over when its account was deleted, or the workspace counts in another currency now
    const isAlive =
        achData?.state === STATE.OPEN
            ? !!achAccount?.bankAccountID
            : Object.hasOwn(bankAccountsOf(world, holderID), achData?.bankAccountID ?? '') &&
              (achData?.currency ?? CONST.CURRENCY.USD) === outputCurrency;
    return achData && isAlive ? {...kept, achData} : {achData: {policyID, state: STATE.SETUP}};
}

/** The sender may work on the workspace's account, and names the one that is being set up. */
export const maySetUp = [adminOf(), noLimitedDelegate, notLocked] as const;
export const namesSetup = when<'policyID' | 'bankAccountID'>(({service, text}) => {
    const {achData} = setupOf(service.world, text('policyID'));
    return achData.bankAccountID === Number(text('bankAccountID'));
});

/** What one admin has answered about themself and the other owners. */
export const REQUESTOR_FIELDS: readonly string[] = [
    ...Object.values(PERSONAL_INFO_STEP),
    BENEFICIAL_OWNER_INFO_STEP.OWNS_MORE_THAN_25_PERCENT,
    BENEFICIAL_OWNER_INFO_STEP.HAS_OTHER_BENEFICIAL_OWNERS,
    'beneficialOwners',
];

/** Puts the account into the client's record in place of another workspace's. Other admins and limited delegates learn nothing of its people. */
export function showSetup(call: Call, policyID: string): Required<Pick<Answer, 'lodexData'>> {
    const {achData, holderID, requestorID = holderID, wrongAttempts = 0} = setupOf(call.service.world, policyID);
    const isSender = (accountID: number | undefined) => accountID === call.accountID && noLimitedDelegate.holds(call);
    const hidden = isSender(requestorID) ? [] : REQUESTOR_FIELDS;
    const corpay = achData.corpay && (isSender(holderID) ? achData.corpay : omit(achData.corpay, ['signerDateOfBirth']));
    const shown = Object.entries({...achData, corpay}).filter(([field]) => !hidden.includes(field));
    return {
        lodexData: [
            mergeUpdate(REIMBURSEMENT_ACCOUNT, {achData: null}),
            mergeUpdate(REIMBURSEMENT_ACCOUNT, {
                achData: Object.fromEntries(shown),
                maxAttemptsReached: wrongAttempts >= MAX_ATTEMPTS,
            }),
        ],
    };
}

/** Merges into a workspace's set-up, and keeps the entry in its holder's list of accounts in step. */
export function saveSetup({service: {world}, change}: Books, policyID: string, changes: Partial<Setup>): Setup {
    const setup = merged(setupOf(world, policyID), changes) as Setup;
    change.note(keyOf(policyID), setup);
    const {bankAccountID, accountNumber, routingNumber, addressName, state, isSavings, bankName, country, currency} = setup.achData;
    if (bankAccountID && setup.holderID) {
        const additionalData = {
            bankName,
            country,
            currency,
            policyID,
            beneficialOwners: [],
            hasAllSigners: setup.achData.corpay?.hasAllSigners,
        };
        const accountData = {bankAccountID, accountNumber, routingNumber, addressName, state, type: TYPE.BUSINESS, allowDebit: true};
        change.mergeOwn(setup.holderID, BANK_ACCOUNT_LIST, {
            [bankAccountID]: {methodID: bankAccountID, isSavings, accountData: {...accountData, additionalData}},
        });
    }
    return setup;
}

/** What the admins of a workspace read of the account that it pays from now. */
export const describeAccount = (accountNumber = '') => `set the payment account to the one ending in ${accountNumber.slice(-4)}`;

/** The account is ready: its workspace pays from it, with its holder as the payer. Its admins hear of that. */
export function openAccount(books: Pick<Call, 'service' | 'change'> & {accountID?: number}, policyID: string) {
    const {achData, holderID = 0} = saveSetup(books, policyID, {achData: {state: STATE.OPEN, currentStep: STEP.ENABLE}});
    const {bankAccountID, accountNumber, routingNumber, addressName, bankName} = achData;
    const reimburser = books.service.accounts.loginOf(holderID);
    books.change.merge(`${DARUZUZION.POLICY}${policyID}`, {
        achAccount: {bankAccountID, accountNumber, routingNumber, addressName, bankName, reimburser, state: STATE.OPEN},
        reimburser,
        reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
    });
    tellAdmins({accountID: holderID, ...books, policyID}, UPDATE_ACH_ACCOUNT, describeAccount(accountNumber), {});
    settleWorkspace(books, policyID);
}

export function closeSignerRequests({change}: Books, requests: readonly SignerRequest[]) {
    for (const {reportID, reportActionID} of requests) {
        change.merge(`${DARUZUZION.REPORT_ACTIONS}${reportID}`, {[reportActionID]: {originalMessage: {completed: true}}});
    }
}

/** An open account stays in its holder's list, since other workspaces or cards may draw on it; an unfinished one goes. */
export function endSetup(call: Call, policyID: string): Answer {
    const {achData, holderID, signerRequests = []} = setupOf(call.service.world, policyID);
    closeSignerRequests(call, signerRequests);
    if (holderID && achData.bankAccountID && achData.state !== STATE.OPEN) {
        call.change.mergeOwn(holderID, BANK_ACCOUNT_LIST, {[achData.bankAccountID]: null});
    }
    call.change.note(keyOf(policyID), null);
    call.change.merge(`${DARUZUZION.POLICY}${policyID}`, {achAccount: null});
    endLostPayments(call);
    return showSetup(call, policyID);
}

/** Gives up the account that was begun for a workspace, unless it is open already. */
export function endUnfinishedSetup(call: Call, policyID: string) {
    const {achData, holderID} = setupOf(call.service.world, policyID);
    if (holderID && achData.state !== STATE.OPEN) {
        endSetup(call, policyID);
    }
}
