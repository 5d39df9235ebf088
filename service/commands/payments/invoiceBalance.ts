import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {convert, formatAmount, owedOn, policyOf} from '../../books';
import type {Call} from '../../Command';

/** What paid invoices have brought a workspace. It waits there until an account has been chosen to receive it. */

const changeAccount = ({change}: Call, policyID: string, bankAccount: object) =>
    change.merge(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {invoice: {bankAccount}});

function payOut(call: Call, policyID: string) {
    const {service, change} = call;
    const policy = policyOf(service.world, policyID);
    const {stripeConnectAccountBalance: balance, transferBankAccountID} = policy?.invoice?.bankAccount ?? {};
    if (policy && balance && transferBankAccountID) {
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
