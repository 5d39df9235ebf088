import {createHash, randomUUID} from 'node:crypto';
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Institution, PlaidBankAccount} from '@src/types/lodex/payments/BankAccount';
import {allow, noLimitedDelegate, notLocked, refuse, when} from '../../access';
import type {Answer, Call, Handlers} from '../../Command';
import {mergeUpdate, setUpdate} from '../../records';

/** The banks of the trial; none of them exists. */
export const TRIAL_BANKS: readonly Institution[] = [
    {institutionID: 'ins_quayside', name: 'Quayside Bank'},
    {institutionID: 'ins_alder', name: 'Alder Bank'},
    {institutionID: 'ins_millrace', name: 'Millrace Credit Union'},
];
const ACCOUNT_NAMES = ['Trial checking', 'Trial savings', 'Trial business checking'];
const ROUTING_NUMBER = '011401533';

interface Login {
    linkToken?: string;
    publicToken?: string;
    institutionID?: string;
}

const noteKey = (accountID: number) => `bankLogin_${accountID}`;
const loginOf = ({service, accountID}: Call) => (service.world.vault.read('service', noteKey(accountID)) ?? {}) as Login;
const bankNamed = (institutionID: string | undefined) =>
    TRIAL_BANKS.find((bank) => bank.institutionID === institutionID) ?? refuse('No such bank');
const holdsLinkToken = when((call) => loginOf(call).linkToken === call.text('linkToken'));

/** Answers a command that starts a bank login. Tokens go to the window that asked, and into nobody's stream of updates. */
export function startBankLogin(call: Call): Answer {
    const {linkToken = `link-trial-${randomUUID()}`, ...earlier} = loginOf(call);
    call.change.note(noteKey(call.accountID), {...earlier, linkToken});
    return {lodexData: [setUpdate(LODEXKEYS.PLAID_LINK_TOKEN, linkToken), mergeUpdate(LODEXKEYS.PLAID_DATA, {isLoading: false})]};
}

/** The bank at which the sender logged in to get the command's `publicToken`; any other token is refused. */
export function bankOfPublicToken(call: Call): Institution {
    const {publicToken, institutionID} = loginOf(call);
    return publicToken === call.text('publicToken') ? bankNamed(institutionID) : refuse('This bank login has run out');
}

function finishLogin(call: Call) {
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

function listAccounts(call: Call) {
    const bank = bankOfPublicToken(call);
    const found = {bankName: bank.name, bankAccounts: accountsAt(bank, call.accountID), plaidAccessToken: `access-trial-${randomUUID()}`};
    return {lodexData: [mergeUpdate(LODEXKEYS.PLAID_DATA, found)]};
}

export const bankLoginHandlers: Handlers = {
    [READ_COMMANDS.OPEN_PLAID_BANK_LOGIN]: allow(noLimitedDelegate, notLocked, startBankLogin),
    [SIDE_EFFECT_REQUEST_COMMANDS.OPEN_TRIAL_BANK_LOGIN]: allow(holdsLinkToken, () => ({institutions: TRIAL_BANKS})),
    [SIDE_EFFECT_REQUEST_COMMANDS.FINISH_TRIAL_BANK_LOGIN]: allow(holdsLinkToken, finishLogin),
    [READ_COMMANDS.OPEN_PLAID_BANK_ACCOUNT_SELECTOR]: allow(noLimitedDelegate, notLocked, listAccounts),
};
