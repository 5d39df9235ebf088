/*
 * Checks the texts that branch, join lists, pick plurals or reshape their input, by comparing
 * finished strings. Plain constant texts have no row here. The texts are read through the
 * assembled English object, so the rows also prove that these sections can be reached from it.
 * Each row holds a case name, the text produced by a call and the expected wording.
 */
import {describe, expect, it} from 'vitest';
import {en} from './index';

// The calls inside the table run while this callback is collecting tests. A text function that
// throws therefore stops the whole group from being registered instead of failing just its own
// row.
describe('texts with rules of their own', () => {
    // Shortens the paths used in the rows; renaming one of these sections leaves its variable
    // undefined and breaks the calls made on it.
    const {businessInfoStep, horolo, iou, nextStep, violations, workspaceActions, workspace} = en;
    // Taken out by itself because three rows use it: two known waits with different units and a
    // call without arguments.
    const {validationFailed} = en.smsDeliveryFailurePage;
    // Wraps the list of names in the object the text expects. Its row then takes the "other"
    // plural form and keeps the part before the first full stop, so only the joining of "Ann, Ben
    // and Cleo" is compared, not the sentences after it.
    const removed = (submittersNames: string[]) => workspaceActions.removedFromApprovalWorkflow({submittersNames});

    // The rows favour edges: zero minutes are left out of a wait, an empty list of prohibited
    // types leaves no space after the colon, and 0.25 hours keeps both decimals. An unknown sync
    // stage must come back as a readable message that names the stage.
    it.each([
        [
            'units of a wait',
            validationFailed({timeData: {days: 1, hours: 2, minutes: 0}}),
            'Hold tight! You need to wait 1 day and 2 hours before trying to validate your number again.',
        ],
        [
            'all units of a wait',
            validationFailed({timeData: {days: 2, hours: 1, minutes: 5}}),
            'Hold tight! You need to wait 2 days, 1 hour, and 5 minutes before trying to validate your number again.',
        ],
        ['a wait of unknown length', validationFailed(), 'Please wait a moment before trying again.'],
        ['tax number of a country without its own', businessInfoStep.taxIDEIN({country: 'DE'}), 'EU VAT'],
        ['a single day away', horolo.oooEventSummaryFullDay({summary: 'Trip', dayCount: 1, date: 'Monday'}), 'Trip for 1 day until Monday'],
        ['payment without an amount', iou.settleInvoiceBusiness({amount: '', last4Digits: '1234'}), 'Paid with business account'],
        [
            'expense count with states',
            iou.expenseCountWithStatus({scanningReceipts: 2, pendingReceipts: 1}).other(7),
            '7 expenses (2 scanning, 1 pending)',
        ],
        ['hours with two decimals', iou.lastDayText().other(0.25), 'Last day: 0.25 hours'],
        [
            'submission on a date',
            nextStep.message.waitingForAutomaticSubmit({actor: 'Ann', actorType: 'otherUser', eta: '2024-01-31', etaType: 'dateTime'}),
            "Waiting for <strong>Ann's</strong> expenses to automatically submit on 2024-01-31.",
        ],
        ['payment without a date', nextStep.message.waitingForPayment(), 'Waiting for payment to complete.'],
        [
            'one prohibited type',
            violations.prohibitedExpense({prohibitedExpenseTypes: 'hotelIncidentals'}),
            'Prohibited expense: hotel incidentals',
        ],
        ['no prohibited type', violations.prohibitedExpense({prohibitedExpenseTypes: []}), 'Prohibited expense:'],
        ['receipt over a category limit', violations.receiptRequired({category: 'Meals'}), 'Receipt required over category limit'],
        ['an old receipt that waits', violations.rter({isTransactionOlderThan7Days: true}), ''],
        [
            'tax switched on',
            workspaceActions.updateTax({taxName: 'VAT', updatedField: 'enabled', oldValue: false}),
            'enabled the tax "VAT"',
        ],
        [
            'three submitters',
            removed(['Ann', 'Ben', 'Cleo']).other.split('.')[0],
            "removed you from Ann, Ben and Cleo's approval workflows and expense chats",
        ],
        [
            'category limit removed',
            workspaceActions.updateCategoryMaxExpenseAmount({oldAmount: '$5', categoryName: 'Meals'}),
            'removed the maximum amount of the category "Meals" (previously $5)',
        ],
        [
            'unknown sync stage',
            workspace.accounting.connections.syncStageName({stage: 'brewing'}),
            'Translation missing for stage: brewing',
        ],
        [
            'field name in start case',
            workspace.netsuite.import.importTypes.TAG.footerContent({importField: "customer's jobTypes"}),
            "Customers Job Types will be selectable for each individual expense on an employee's report.",
        ],
        ['article before a vowel', en.transactionMerge.detailsPage.pleaseSelectError({field: 'Amount'}), 'Please select an Amount'],
    ])('%s', (_, text, expected) => {
        // Strings are compared exactly, so a changed space, comma or full stop fails the row. The
        // case name is used only for the title, hence the ignored first parameter.
        expect(text).toBe(expected);
    });
});
