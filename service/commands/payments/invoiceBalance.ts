import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/Report';
import {convert, formatAmount, owedOn, policyOf, type Books} from '../../books';

/** What paid invoices have brought a workspace. It waits there until an account has been chosen to receive it. */

const changeAccount = ({change}: Books, policyID: string, bankAccount: object) =>
    change.merge(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {invoice: {bankAccount}});

function payOut(books: Books, policyID: string) {
    const {service, change} = books;
    const policy = policyOf(service.world, policyID);
    const {stripeConnectAccountBalance: balance, transferBankAccountID} = policy?.invoice?.bankAccount ?? {};
    if (policy && balance && transferBankAccountID) {
        changeAccount(books, policyID, {stripeConnectAccountBalance: null});
        change.afterwards(() => service.say(`Trial bank: ${formatAmount(balance, policy.outputCurrency)} of invoices left ${policy.name}`));
    }
}

export function creditInvoice(books: Books, invoice: Report) {
    const policy = policyOf(books.service.world, invoice.policyID);
    if (policy) {
        const amount = convert(owedOn(invoice), invoice.currency ?? CONST.CURRENCY.USD, policy.outputCurrency);
        changeAccount(books, policy.id, {
            stripeConnectAccountBalance: (policy.invoice?.bankAccount?.stripeConnectAccountBalance ?? 0) + amount,
        });
        payOut(books, policy.id);
    }
}

export function setReceivingAccount(books: Books, policyID: string, transferBankAccountID: number | null) {
    changeAccount(books, policyID, {transferBankAccountID});
    payOut(books, policyID);
}
