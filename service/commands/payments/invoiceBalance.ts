import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {adminsOf, allPolicies, convert, formatAmount, owedOn, policyOf} from '../../books';
import type {Call} from '../../Command';
import type {World} from '../../store/World';
import {bankAccountsOf} from './accounts';

/** What paid invoices have brought a workspace. It waits there until there is an account to receive it. */

const changeAccount = ({change}: Call, policyID: string, bankAccount: object) =>
    change.merge(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {invoice: {bankAccount}});

/** Whether the workspace pays from an account that an admin still has. Where none was chosen, that one receives too. */
const hasPayingAccount = (world: World, {id, achAccount}: Omit<Policy, 'role'>) =>
    adminsOf(world, id).some((accountID) => Object.hasOwn(bankAccountsOf(world, accountID), achAccount?.bankAccountID ?? ''));

function payOut(call: Call, policyID: string) {
    const {service, change} = call;
    const policy = policyOf(service.world, policyID);
    const {stripeConnectAccountBalance: balance, transferBankAccountID} = policy?.invoice?.bankAccount ?? {};
    if (policy && balance && (transferBankAccountID || hasPayingAccount(service.world, policy))) {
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

export function lacksReceivingAccount({service: {world}}: Call, policyID: string): boolean {
    const {achAccount, invoice} = policyOf(world, policyID) ?? {};
    return !achAccount?.bankAccountID && !invoice?.bankAccount?.transferBankAccountID;
}

export function setReceivingAccount(call: Call, policyID: string, transferBankAccountID: number | null) {
    changeAccount(call, policyID, {transferBankAccountID});
    payOut(call, policyID);
}

/** For what was paid before there was an account to receive it. */
export const payOutWaiting = (call: Call) => allPolicies(call.service.world).forEach(({id}) => payOut(call, id));
