/*
 * Checks which entries a pay button offers, and in which order, for debts, expense reports and
 * invoices. Each row gives an offer and the means that differ from a common default, and the
 * resulting menu is flattened to one line of text for comparison.
 */
import {expect, test} from 'vitest';
import type {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {getPaymentOptions} from './getPaymentOptions';
import type {PaymentMeans, PaymentOffer, PaymentOption} from './getPaymentOptions';
import {formatPaymentMethods} from './PaymentUtils';

/**
 * Gives back the policy name when there is one, and else the last part of the key, so
 * "iou.settleWallet" reads "settleWallet" in the expected lines.
 */
const translate = ((key: string, values?: {policyName?: string}) => values?.policyName ?? key.split('.').at(-1)) as typeof translateLocal;
const report = (type: string) => ({reportID: '1', type}) as Report;
const room = (type: string) => ({reportID: '2', invoiceReceiver: {type}}) as Report;
/**
 * Its account ID 7 matches the first bank item below, which is why the expense report offers
 * "Firm". The long name shows the cut: "A workspace with ..." is 20 characters, the dots included.
 */
const policy = {
    id: 'P',
    name: 'A workspace with a very long name',
    reimbursementChoice: 'reimburseYes',
    achAccount: {bankAccountID: 7},
} as Policy;
const bankItems = formatPaymentMethods({
    7: {accountData: {addressName: 'Firm', type: 'BUSINESS'}},
    8: {accountData: {addressName: 'Mine'}},
});
/**
 * A submenu is written in parentheses after its parent, with commas between its entries, while the
 * top level is joined by spaces.
 */
const outline = ({text, subMenuItems}: PaymentOption): string => (subMenuItems ? `${text}(${subMenuItems.map(outline).join()})` : text);

// The euro debt has accounts at hand but still offers only payment elsewhere, since a debt can be
// paid from them in US dollars alone. With debts both ways, the workspace disappears although the
// user has one. For a business invoice without a business account, the personal "Mine" takes its
// place.
test.each<[string, PaymentOffer, Partial<PaymentMeans>, string]>([
    ['approval alone', {shouldShowApproveButton: true, shouldHidePaymentOptions: true}, {}, 'approve'],
    ['elsewhere alone', {onlyShowPayElsewhere: true}, {}, 'payElsewhere'],
    ['a debt in euros', {iouReport: report('iou'), currency: 'EUR'}, {}, 'payElsewhere'],
    ['a debt in dollars', {iouReport: report('iou')}, {}, 'settleWallet settleBusiness payElsewhere'],
    ['a debt, by an admin', {iouReport: report('iou')}, {payingPolicies: [policy]}, 'settleWallet A workspace with ... payElsewhere'],
    ['debts both ways', {iouReport: report('iou')}, {payingPolicies: [policy], hasOwnRequest: true}, 'settleWallet payElsewhere'],
    ["a workspace's report", {iouReport: report('expense')}, {policy}, 'Firm payElsewhere'],
    [
        'one whose workspace pays by hand',
        {iouReport: report('expense')},
        {policy: {...policy, reimbursementChoice: 'reimburseManual'}},
        'payElsewhere',
    ],
    ['an invoice to a business', {iouReport: report('invoice')}, {chatReport: room('policy')}, 'Firm addBankAccount payElsewhere'],
    [
        'one to a business without an account',
        {iouReport: report('invoice')},
        {chatReport: room('policy'), bankItems: bankItems.filter(({isBusiness}) => !isBusiness)},
        'Mine addBankAccount payElsewhere',
    ],
    ['an invoice that no bank takes', {iouReport: report('invoice'), currency: 'PLN'}, {chatReport: room('policy')}, 'payElsewhere'],
    [
        'an invoice to a person',
        {iouReport: report('invoice')},
        {chatReport: room('individual')},
        'settlePersonal(Mine,addBankAccount,payElsewhere) settleBusiness(Firm,addBankAccount,payElsewhere)',
    ],
])('the ways to pay: %s', (_name, offer, means, expected) => {
    // The row's means are spread last, so they replace the defaults; the offer does the same with
    // the currency below.
    const own = {payingPolicies: [], bankItems, hasPersonalMethod: true, hasActivatedWallet: true, hasOwnRequest: false, ...means};
    expect(
        getPaymentOptions({currency: 'USD', ...offer}, own, translate)
            .map(outline)
            .join(' '),
    ).toBe(expected);
});
