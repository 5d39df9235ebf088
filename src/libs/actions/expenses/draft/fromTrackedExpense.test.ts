/*
 * Runs the move of a tracked expense against the store itself, replacing two methods of
 * Navigation, so that both the opened route and the stored draft can be checked. The store is
 * seeded once, and what one case writes is still there for the next. The second table goes a step
 * further and passes the finished draft to chooseParticipants.
 */
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import Navigation from '@src/libs/Navigation/Navigation';
import {chooseParticipants} from '../flow';
import {createDraftTransactionAndNavigateToParticipantSelector} from './fromTrackedExpense';

const navigate = vi.spyOn(Navigation, 'navigate').mockReturnValue();
vi.spyOn(Navigation, 'getActiveRoute').mockReturnValue('/r/3');

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    // The edited amount differs from the first one, so the 750 expected below shows that the draft
    // takes the edit.
    await Lodex.multiSet({
        session: {accountID: 1, email: 'a@b.co'},
        report_5: {reportID: '5', chatType: 'policyExpenseChat', policyID: 'A', ownerAccountID: 1},
        transactions_7: {
            transactionID: '7',
            reportID: '0',
            amount: 500,
            modifiedAmount: 750,
            taxCode: '',
            taxAmount: 0,
            comment: {comment: '<strong>Ferry</strong>'},
        },
        reportActions_3: {9: {reportActionID: '9', actionName: 'IOU', originalMessage: {type: 'track', IOUTransactionID: '7'}}},
    });
});

// With a workspace, categorizing ends in its seeded chat 5. Without one, the chat is that of a
// drafted workspace, so the pattern just asks for a longer number.
test.each([
    ['submit', true, /^submit\/submit\/participants\/7\/3$/],
    ['share', true, /^share\/submit\/accountant\/7\/3\?backTo=%2Fr%2F3$/],
    ['categorize', true, /^categorize\/submit\/category\/7\/5$/],
    ['categorize', false, /^categorize\/submit\/category\/7\/\d{2,}$/],
] as const)(
    'to %s a tracked expense (with a workspace: %s) begins with a draft of it as it was edited',
    async (action, hasWorkspace, route) => {
        // The null takes away the workspace that an earlier row stored.
        await Lodex.multiSet({policy_A: hasWorkspace ? {id: 'A', name: 'Studio', type: 'team', role: 'user'} : null});
        await createDraftTransactionAndNavigateToParticipantSelector('7', '3', action, '8');
        expect(navigate).toHaveBeenLastCalledWith(expect.stringMatching(route));
        expect(Lodex.getCached('transactionsDraft_7')).toMatchObject({
            amount: 750,
            comment: {comment: '*Ferry*'},
            linkedTrackedExpenseReportAction: {reportActionID: '9'},
        });
        // A typed zero would stay beside the rate that the workspace brings
        expect(Lodex.getCached('transactionsDraft_7')).not.toHaveProperty('taxAmount');
    },
);

// The chosen workspace is A in both rows. Codes from A survive, while codes from B are emptied and
// the two flags return to undefined.
test.each([
    ['the workspace whose codes it has', 'A', {category: 'Travel', reimbursable: false, billable: false}],
    ['another one', 'B', {category: '', reimbursable: undefined, billable: undefined}],
])('a tracked expense is submitted to %s with what was chosen there', async (_, codedPolicyID, shown) => {
    // A category marks the expense as one for a workspace, so the copy keeps both flags as they
    // are, false included.
    await Lodex.merge('transactions_7', {category: 'Travel', reimbursable: false, billable: false});
    await createDraftTransactionAndNavigateToParticipantSelector('7', '3', 'submit', '8');
    const drafts = [Lodex.getCached('transactionsDraft_7')!];
    const workspace = {reportID: '5', policyID: 'A', isPolicyExpenseChat: true};
    await chooseParticipants({action: 'submit', iouType: 'submit', transactionID: '7', reportID: '3'}, drafts, [workspace], codedPolicyID);
    const {category, reimbursable, billable} = Lodex.getCached('transactionsDraft_7') ?? {};
    expect({category, reimbursable, billable}).toEqual(shown);
});
