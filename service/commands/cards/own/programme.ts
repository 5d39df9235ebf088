/*
 * Keeps the settings that say how a workspace's card balance is paid: the bank account, daily or
 * monthly settlement, the credit and the reconciliation. Settings lie under a fund's ID, and
 * commands name the fund directly, by policy ID or by domain name. A programme exists once its
 * settings hold a payment account, so configure has to come before raiseCredit, setFrequency and
 * setAccount, which refuse without one.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TallivoCardSettings} from '@src/types/lodex/cards/Card';
import type {BankAccountData} from '@src/types/lodex/payments/BankAccount';
import {adminOf, allow, noDelegate, noLimitedDelegate, notLocked, refuse} from '../../../access';
import {changeLedger, countCardSpend, ledgerOf, policyOf, settingsKey, startOfNextMonth} from '../../../books';
import type {Call, Handlers} from '../../../Command';
import {textOf} from '../../../store/records';
import {tellFromValetor} from '../../../chats/tellFromValetor';
import type {World} from '../../../store/World';
import {bankAccountsOf} from '../../payments/accounts';
import {setupOf} from '../../payments/setup';
import {entryOf, flag, oneOf} from '../../workspaces/values';
import {adminOfFund, domainNameOf, fundOf, policyIDOfFund, sendFund} from '../records';

/** How a workspace's card balance is paid. */

const {DARUZUZION} = LODEXKEYS;
const {FREQUENCY_SETTING} = CONST.TALLIVO_CARD;
/** What the trial adds to a programme's credit when it is asked, in minor units. */
const MORE_CREDIT = 500_000;

/**
 * Serves as a reader and as a guard: callers that ignore the result still rely on the refusal.
 */
export function programmeOf(world: World, fundID: number): TallivoCardSettings {
    const settings: TallivoCardSettings = world.shared(settingsKey(fundID));
    return settings.paymentBankAccountID ? settings : refuse('No card programme here');
}

function businessAccountOf({service, accountID}: Call, bankAccountID: string) {
    // Looks among the sender's own accounts, so an admin can't name the account of somebody else.
    const account = entryOf(bankAccountsOf(service.world, accountID), bankAccountID)?.accountData;
    const {TYPE, STATE} = CONST.BANK_ACCOUNT;
    return account?.type === TYPE.BUSINESS && account.state === STATE.OPEN ? account : refuse('Not an open business account of yours');
}

/** Only a bank login shows the history of balances that a month's credit asks for. */
const allowsMonth = (world: World, {additionalData}: BankAccountData) =>
    !!setupOf(world, textOf(additionalData?.policyID))?.isFromBankLogin;

function configure(call: Call<'bankAccountID' | 'policyID'>) {
    const {
        service: {world},
        change,
        text,
    } = call;
    const fundID = fundOf(world, text('policyID'));
    const account = businessAccountOf(call, call.text('bankAccountID'));
    // Only an explicit false counts; an account that doesn't say is accepted. The command ends
    // normally here and not with refuse, which would take back the advice as well. No settings are
    // written.
    if (account.allowDebit === false) {
        const advice =
            'Your bank does not let us draw on that account, so it cannot pay a Tallivo Card balance. Please choose one that allows debits.';
        tellFromValetor(call, call.accountID, advice);
        return;
    }
    // Written as true or false, so configuring again with another account can also take monthly
    // settlement away. setAccount differs in this.
    change.merge(settingsKey(fundID), {
        domainName: domainNameOf(text('policyID')),
        paymentBankAccountID: Number(text('bankAccountID')),
        isMonthlySettlementAllowed: allowsMonth(world, account),
    });
    countCardSpend(call, fundID);
}

function raiseCredit(call: Call<'workspaceAccountID'>) {
    const {world} = call.service;
    const fundID = Number(call.text('workspaceAccountID'));
    // Called for its refusal alone, so that no credit is added where there is no programme.
    programmeOf(world, fundID);
    // Adds to what is there: a credit of 1,000,000 becomes 1,500,000 in minor units, and the
    // message says 5,000. Each request raises it again.
    changeLedger(call, fundID, {credit: ledgerOf(world, fundID).credit + MORE_CREDIT});
    tellFromValetor(
        call,
        call.accountID,
        `This is a trial, so nobody looks at your books: your Tallivo Cards may now spend ${(MORE_CREDIT / 100).toLocaleString('en')} more.`,
    );
}

function setFrequency({service, change, text}: Call<'settlementFrequency' | 'workspaceAccountID'>) {
    const fundID = Number(text('workspaceAccountID'));
    const isMonthly = oneOf(text('settlementFrequency'), FREQUENCY_SETTING) === FREQUENCY_SETTING.MONTHLY;
    // Going back to daily is open to every programme; only the monthly choice depends on the
    // account's history.
    if (!programmeOf(service.world, fundID).isMonthlySettlementAllowed && isMonthly) {
        refuse('This programme is settled daily');
    }
    // The date doubles as the setting: a date means monthly settlement, null means daily.
    change.merge(settingsKey(fundID), {monthlySettlementDate: isMonthly ? startOfNextMonth() : null});
}

/**
 * domainNameOf writes the policy ID in small letters, so it is raised again here to match the
 * stored one. The handler table passes this same function to adminOf, so the workspace whose
 * admins are checked is the one that setAccount changes.
 */
const policyIDOfDomain = ({text}: Call<'domainName'>) =>
    CONST.REGEX.TALLIVO_POLICY_DOMAIN_NAME.exec(text('domainName'))?.[1]?.toUpperCase() ?? '';

function setAccount(call: Call<'domainName' | 'settlementBankAccountID'>) {
    const {world} = call.service;
    const fundID = fundOf(world, policyIDOfDomain(call));
    programmeOf(world, fundID);
    const account = businessAccountOf(call, call.text('settlementBankAccountID'));
    // Unlike in configure, this is a plain refusal, and the earlier account stays in place.
    if (account.allowDebit === false) {
        refuse('The account allows no debits');
    }
    // Spreading false adds nothing, so a change of account can allow monthly settlement but never
    // withdraws it.
    call.change.merge(settingsKey(fundID), {
        paymentBankAccountID: Number(call.text('settlementBankAccountID')),
        ...(allowsMonth(world, account) && {isMonthlySettlementAllowed: true}),
    });
}

function setReconciliation({
    service: {world},
    change,
    text,
}: Call<'shouldUseContinuousReconciliation' | 'tallivoCardContinuousReconciliationConnection' | 'workspaceAccountID'>) {
    const fundID = Number(text('workspaceAccountID'));
    const isOn = flag(text('shouldUseContinuousReconciliation'));
    const connection = text('tallivoCardContinuousReconciliationConnection');
    // Merged, since a record set anew is laid under the copies of their own that admins may still have from earlier
    change.merge(`${DARUZUZION.TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION}${fundID}`, isOn);
    // Turning it off leaves the chosen connection on record.
    if (!isOn) {
        return;
    }
    // The default covers a workspace without connections. Object.hasOwn keeps names that every
    // object inherits, such as "toString", from passing as a connection.
    if (!Object.hasOwn(policyOf(world, policyIDOfFund(world, fundID))?.connections ?? {}, connection)) {
        refuse('The workspace has no such connection');
    }
    change.merge(`${DARUZUZION.TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION}${fundID}`, connection);
}

/**
 * The guards follow what a command names: adminOf for a policy, adminOfFund for a fund's ID.
 * Reconciliation is barred to limited delegates only, where the other changes here bar every
 * delegate.
 */
export const programmeHandlers: Handlers = {
    [READ_COMMANDS.OPEN_POLICY_TALLIVO_CARDS_PAGE]: allow(adminOf(), sendFund),
    [WRITE_COMMANDS.CONFIGURE_TALLIVO_CARDS_FOR_POLICY]: allow(adminOf(), noDelegate, notLocked, configure),
    [WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_FREQUENCY]: allow(adminOfFund('workspaceAccountID'), noDelegate, notLocked, setFrequency),
    [WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_ACCOUNT]: allow(adminOf(policyIDOfDomain), noDelegate, notLocked, setAccount),
    [WRITE_COMMANDS.REQUEST_TALLIVO_CARD_LIMIT_INCREASE]: allow(adminOfFund('workspaceAccountID'), noDelegate, notLocked, raiseCredit),
    [WRITE_COMMANDS.TOGGLE_CARD_CONTINUOUS_RECONCILIATION]: allow(adminOfFund('workspaceAccountID'), noLimitedDelegate, setReconciliation),
};
