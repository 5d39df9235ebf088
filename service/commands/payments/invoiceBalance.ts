import {isEqual} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {isAdminOf} from '../../access';
import {adminsOf, allPolicies, convert, formatAmount, owedOn, policyOf} from '../../books';
import type {Call} from '../../Command';
import type {World} from '../../store/World';
import {bankAccountsOf, isOpenPersonalAccount} from './accounts';

/** What paid invoices have brought a workspace. It waits there until there is an account to receive it. */

const changeAccount = ({change}: Call, policyID: string, bankAccount: object) =>
    change.merge(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {invoice: {bankAccount}});

/** Where no account was chosen, the one that the workspace pays from receives too, for as long as an admin has it. */
const hasReceivingAccount = (world: World, {id, achAccount, invoice}: Omit<Policy, 'role'>) =>
    !!invoice?.bankAccount?.transferBankAccountID ||
    adminsOf(world, id).some((accountID) => Object.hasOwn(bankAccountsOf(world, accountID), achAccount?.bankAccountID ?? ''));

function payOut(call: Call, policyID: string) {
    const {service, change} = call;
    const policy = policyOf(service.world, policyID);
    const balance = policy?.invoice?.bankAccount?.stripeConnectAccountBalance;
    if (policy && balance && hasReceivingAccount(service.world, policy)) {
        changeAccount(call, policyID, {stripeConnectAccountBalance: null});
        change.afterwards(() => service.say(`Trial bank: ${formatAmount(balance, policy.outputCurrency)} of invoices left ${policy.name}`));
    }
}

export function creditInvoice(call: Call, invoice: Report) {
    const policy = policyOf(call.service.world, invoice.policyID);
    if (policy) {
        const amount = convert(owedOn(invoice), invoice.currency ?? CONST.CURRENCY.USD, policy.outputCurrency);
        changeAccount(call, policy.id, {
            stripeConnectAccountBalance: (policy.invoice?.bankAccount?.stripeConnectAccountBalance ?? 0) + amount,
        });
        payOut(call, policy.id);
    }
}

export function setReceivingAccount(call: Call, policyID: string, transferBankAccountID: number | null) {
    changeAccount(call, policyID, {transferBankAccountID});
    payOut(call, policyID);
}

/** On the invoices page of whoever runs a workspace alone stand no accounts but theirs, so there is nothing to choose between admins. */
const runsAlone = ({service: {world}, accountID}: Call, {id, areInvoicesEnabled}: Omit<Policy, 'role'>) =>
    !!areInvoicesEnabled && isEqual(adminsOf(world, id), [accountID]);

/**
 * An account that an admin adds for the invoices of a workspace gets what they bring, unless another one does. So does any account of
 * whoever runs a workspace alone.
 */
export function receiveInvoices(call: Call, policyID: string, methodID: number) {
    for (const policy of allPolicies(call.service.world)) {
        const isMeant = policy.id === policyID ? isAdminOf(call, policyID) : runsAlone(call, policy);
        if (isMeant && !hasReceivingAccount(call.service.world, policy)) {
            setReceivingAccount(call, policy.id, methodID);
        }
    }
}

/** Whoever begins to send invoices may have had an account before. */
export function receiveInKnownAccount(call: Call, policyID: string) {
    const {service, accountID} = call;
    const policy = policyOf(service.world, policyID);
    const open = Object.values(bankAccountsOf(service.world, accountID)).filter(isOpenPersonalAccount);
    const account = open.find(({isDefault}) => isDefault) ?? open[0];
    if (policy && account?.methodID && runsAlone(call, policy)) {
        receiveInvoices(call, policyID, account.methodID);
    }
}

/** For what was paid before there was an account to receive it. */
export const payOutWaiting = (call: Call) => allPolicies(call.service.world).forEach(({id}) => payOut(call, id));
