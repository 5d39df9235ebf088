import {createHash, randomUUID} from 'node:crypto';
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Institution, PlaidBankAccount} from '@src/types/lodex/payments/BankAccount';
import {allow, noLimitedDelegate, notLocked, refuse, when} from '../../access';
import type {Answer, Call, Handlers} from '../../Command';
import {mergeUpdate, setUpdate} from '../../store/records';

/** The banks of the trial; none of them exists. */
const TRIAL_BANKS: readonly Institution[] = [
    {institutionID: 'ins_quayside', name: 'Quayside Bank'},
    {institutionID: 'ins_alder', name: 'Alder Bank'},
    {institutionID: 'ins_millrace', name: 'Millrace Credit Union'},
];
const ACCOUNT_NAMES = ['Trial checking', 'Trial savings', 'Trial business checking'];
const ROUTING_NUMBER = '011401533';
const MAX_FAILURES = 5;
const DAY = 24 * 60 * 60 * 1000;

interface Login {
    linkToken?: string;
    publicToken?: string;
    institutionID?: string;
    /** The bank of the connection that is renewed. */
    renewedAt?: string;
    /** When logins went wrong. */
    failedAt?: number[];
}

const noteKey = (accountID: number) => `bankLogin_${accountID}`;
const loginOf = ({service, accountID}: Call) => (service.world.vault.read('service', noteKey(accountID)) ?? {}) as Login;
const bankNamed = (institutionID: string | undefined) =>
    TRIAL_BANKS.find((bank) => bank.institutionID === institutionID) ?? refuse('No such bank');
/** Five failures within a day switch the login off, until a day after the last of them. */
const isSwitchedOff = ({failedAt = []}: Login) => failedAt.length >= MAX_FAILURES && Date.now() - Math.max(...failedAt) < DAY;

/** Tells a page that offers the bank login whether it may. */
export const showBankLoginState = (call: Call, login = loginOf(call)) => setUpdate(LODEXKEYS.IS_PLAID_DISABLED, isSwitchedOff(login));

function countFailure(call: Call): Answer {
    const earlier = loginOf(call);
    const recent = (earlier.failedAt ?? []).filter((time) => Date.now() - time < DAY);
    const login = isSwitchedOff(earlier) ? earlier : {...earlier, failedAt: [...recent, Date.now()]};
    call.change.note(noteKey(call.accountID), login);
    return {lodexData: [showBankLoginState(call, login)]};
}

const holdsLinkToken = when<'linkToken'>((call) => loginOf(call).linkToken === call.text('linkToken'));

/** Answers a command that starts a bank login. Tokens go to the window that asked, and into nobody's stream of updates. */
export function startBankLogin(call: Call, renewedAt = ''): Answer {
    const {linkToken = `link-trial-${randomUUID()}`, ...earlier} = loginOf(call);
    call.change.note(noteKey(call.accountID), {...earlier, linkToken, renewedAt});
    return {lodexData: [setUpdate(LODEXKEYS.PLAID_LINK_TOKEN, linkToken), mergeUpdate(LODEXKEYS.PLAID_DATA, {isLoading: false})]};
}

function startAccountLogin(call: Call): Answer {
    const {lodexData = []} = isSwitchedOff(loginOf(call))
        ? {lodexData: [mergeUpdate(LODEXKEYS.PLAID_DATA, {isLoading: false})]}
        : startBankLogin(call);
    return {lodexData: [...lodexData, showBankLoginState(call)]};
}

/** The bank at which the sender logged in to get the command's `publicToken`; any other token is refused. */
export function bankOfPublicToken(call: Call<'publicToken'>): Institution {
    const {publicToken, institutionID} = loginOf(call);
    return publicToken === call.text('publicToken') ? bankNamed(institutionID) : refuse('This bank login has run out');
}

function listBanks(call: Call) {
    const {renewedAt} = loginOf(call);
    return {institutions: renewedAt ? [bankNamed(renewedAt)] : TRIAL_BANKS};
}

function finishLogin(call: Call<'institutionID'>) {
    const {institutionID} = bankNamed(call.text('institutionID'));
    const publicToken = `public-trial-${randomUUID()}`;
    call.change.note(noteKey(call.accountID), {...loginOf(call), publicToken, institutionID});
    return {publicToken};
}

/** The same person finds the same accounts at a bank each time, without a number being kept anywhere. */
function accountsAt({institutionID}: Institution, accountID: number): PlaidBankAccount[] {
    return ACCOUNT_NAMES.map((addressName, index) => {
        const digest = createHash('sha256').update(`${institutionID} ${accountID} ${index}`).digest();
        const accountNumber = `11112222${String(digest.readUInt32BE() % 10 ** 8).padStart(8, '0')}`;
        return {
            plaidAccountID: `${institutionID}_${index}`,
            addressName,
            accountNumber,
            routingNumber: ROUTING_NUMBER,
            mask: accountNumber.slice(-4),
            isSavings: addressName.includes('savings'),
        };
    });
}

function listAccounts(call: Call<'publicToken'>) {
    const bank = bankOfPublicToken(call);
    const found = {bankName: bank.name, bankAccounts: accountsAt(bank, call.accountID), plaidAccessToken: `access-trial-${randomUUID()}`};
    return {lodexData: [mergeUpdate(LODEXKEYS.PLAID_DATA, found)]};
}

export const bankLoginHandlers: Handlers = {
    [READ_COMMANDS.OPEN_PLAID_BANK_LOGIN]: allow(noLimitedDelegate, notLocked, startAccountLogin),
    [WRITE_COMMANDS.BANK_ACCOUNT_HANDLE_PLAID_ERROR]: allow(noLimitedDelegate, notLocked, countFailure),
    [SIDE_EFFECT_REQUEST_COMMANDS.OPEN_TRIAL_BANK_LOGIN]: allow(holdsLinkToken, listBanks),
    [SIDE_EFFECT_REQUEST_COMMANDS.FINISH_TRIAL_BANK_LOGIN]: allow(holdsLinkToken, finishLogin),
    [READ_COMMANDS.OPEN_PLAID_BANK_ACCOUNT_SELECTOR]: allow(
        noLimitedDelegate,
        notLocked,
        when((call) => !isSwitchedOff(loginOf(call))),
        listAccounts,
    ),
};
