/*
 * Checks how two records of one expense are compared and combined, as duplicates or as a merge,
 * and which image stands for a receipt. The functions under test read reports, workspaces and
 * violations from Lodex, so beforeAll fills it once with a session, a workspace and four reports.
 * Nothing is reset between tests: what one writes, such as the rates and taxes of policy_P, is
 * still there for the next. A new test should therefore set what it depends on and use IDs that do
 * not clash.
 */
import {beforeAll, describe, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {buildMergeDuplicatesParams, canBeKept, getKeptExpense, compareDuplicateTransactionFields} from './duplicates';
import {
    buildMergedTransactionPreview,
    getEligibleMergeExpenses,
    getMergeConflicts,
    isMergeDecided,
    pickMergeTargetAndSource,
} from './merge';
import {getThumbnailAndImageURIs} from './receipts/ReceiptImageUtils';

/**
 * Amounts are in minor units and negative on a workspace report, so the default is a cost of 10.00
 * USD. Two calls without fields differ in nothing but their ID, so a test shows just what matters
 * to it.
 */
const expense = (transactionID: string, fields: Partial<Transaction> = {}): Transaction => ({
    transactionID,
    reportID: 'open',
    amount: -1000,
    currency: 'USD',
    created: '2026-03-01',
    merchant: 'Taxi',
    ...fields,
});
const CARD = {cardID: 5, cardName: 'Visa', managedCard: true};

// Account 1 is the user and owns these four reports. They differ in type and in state, which
// decides whether an expense may still be changed; report_debt is the one between two people,
// without a workspace.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1, email: 'a@b.example'});
    await Lodex.set('policy_P', {id: 'P', areCategoriesEnabled: true} as Policy);
    await Lodex.set('report_open', {reportID: 'open', type: 'expense', policyID: 'P', ownerAccountID: 1, stateNum: 0, statusNum: 0});
    await Lodex.set('report_debt', {reportID: 'debt', type: 'iou', ownerAccountID: 1, managerID: 2, stateNum: 1, statusNum: 1});
    await Lodex.set('report_paid', {reportID: 'paid', type: 'expense', policyID: 'P', ownerAccountID: 1, stateNum: 2, statusNum: 4});
    await Lodex.set('report_closed', {reportID: 'closed', type: 'expense', policyID: 'P', ownerAccountID: 1, stateNum: 2, statusNum: 2});
});

describe('duplicates', () => {
    // Old is switched off, so a duplicate that has it should bring no choice of category.
    const categories = {Meals: {name: 'Meals', enabled: true}, Travel: {name: 'Travel', enabled: true}, Old: {name: 'Old', enabled: false}};
    const compare = (other: Partial<Transaction>) =>
        compareDuplicateTransactionFields(
            expense('1', {category: 'Travel'}),
            [expense('2', {category: 'Travel', ...other})],
            'open',
            undefined,
            categories,
        );

    // canBeKept takes the expense alone, so its twin has to reach it through a stored violation.
    // The set is not awaited: the check on the next line relies on the cache having the value at
    // once. A second call for the same expense overwrites the twin of the first.
    const canStay = (transaction: Transaction | undefined, twin: string) => {
        const violations: TransactionViolations = [
            {name: CONST.VIOLATIONS.DUPLICATED_TRANSACTION, type: 'warning', data: {duplicates: [twin]}},
        ];
        void Lodex.set(`transactionViolations_${transaction?.transactionID}`, violations);
        return canBeKept(transaction);
    };

    // Each row has the fields of the duplicate, then the choices expected against an expense with
    // merchant Taxi and category Travel. An empty category is a choice of its own, a missing
    // billable counts as false, and descriptions are offered as whole comment objects. The last
    // two rows differ in merchant yet offer nothing, because the duplicate is in a paid or closed
    // report.
    test.each<[Partial<Transaction>, object]>([
        [{category: 'Meals'}, {category: ['Meals', 'Travel']}],
        [{category: ''}, {category: ['Travel', '']}],
        [{category: 'Old'}, {}],
        [
            {modifiedMerchant: 'Cab', billable: true},
            {merchant: ['Taxi', 'Cab'], billable: [false, true]},
        ],
        [{comment: {comment: 'Late'}}, {description: [{}, {comment: 'Late'}]}],
        [{merchant: 'Cab', reportID: 'paid'}, {}],
        [{merchant: 'Cab', reportID: 'closed'}, {}],
    ])('a duplicate with %j leaves %j to choose', (other, change) => {
        expect(compare(other).change).toEqual(change);
    });

    test('a drive that stays keeps the price of its time, and its own way', async () => {
        // The workspace now asks 80 cents a mile, while both merchants below still name 70.
        // Pricing the kept drive anew would turn its 10 miles from $7.00 into $8.00 and rewrite
        // its merchant.
        const rates = {car: {customUnitRateID: 'car', rate: 80}};
        await Lodex.merge('policy_P', {customUnits: {U: {customUnitID: 'U', name: 'Distance', rates}}});
        // The quantity serves as the transaction ID too, so the kept drive is '10' and the other
        // one '5'.
        const [kept, other] = [10, 5].map((quantity) =>
            expense(`${quantity}`, {
                merchant: `${quantity}.00 mi @ $0.70 / mi`,
                comment: {customUnit: {name: 'Distance', customUnitRateID: 'car', quantity, distanceUnit: 'mi'}},
            }),
        );
        expect(compareDuplicateTransactionFields(kept, [other], 'open')).toMatchObject({keep: {merchant: kept?.merchant}});
    });

    test('a chosen tax rate brings its tax along', () => {
        const [kept, other] = [expense('1', {taxCode: 'full', taxAmount: -167}), expense('2', {taxCode: 'low', taxAmount: -65})];
        // The choice names just the tax code, so the amount of -65 has to be found on the
        // duplicate that has this code.
        const params = buildMergeDuplicatesParams({transactionID: '1', duplicates: ['2'], taxCode: 'low'}, [other], kept);
        expect(getKeptExpense(kept, params)).toMatchObject({taxCode: 'low', taxAmount: -65});
    });

    test("of a card's charge and a typed twin only the charge can stay, and nobody is asked whether it is paid back", async () => {
        const [charge, typed] = [expense('1', {...CARD, reimbursable: false}), expense('2')];
        await Lodex.multiSet({transactions_1: charge, transactions_2: typed, transactions_3: expense('3')});
        // The array is evaluated in order, which matters for typed: its second check replaces the
        // violation written by the first. It loses to the charge but may stay beside transaction
        // 3, which is typed as well.
        expect([canStay(charge, '2'), canStay(typed, '1'), canStay(typed, '3')]).toEqual([true, false, true]);
        expect(canStay(typed, 'unseen'), 'one whose twin the user has not').toBe(false);
        // The two do differ here, since a missing reimbursable counts as true, yet the charge's
        // false is kept without a question.
        expect(compareDuplicateTransactionFields(charge, [typed], 'open')).toMatchObject({keep: {reimbursable: false}, change: {}});
    });

    test('a copy of what has been paid is not the one to keep, and there is no choice where another approver has one of them', async () => {
        // Both reports are submitted by account 2, and managerID tells them apart: 1 is the user,
        // 3 is someone else.
        const submitted = {type: 'expense', policyID: 'P', ownerAccountID: 2, stateNum: 1, statusNum: 1} as const;
        // The report action that ties an expense to its report, keyed by the transaction ID, which
        // doubles as the action's ID.
        const entry = (IOUTransactionID: string, IOUReportID: string) => ({
            [IOUTransactionID]: {
                reportActionID: IOUTransactionID,
                actionName: 'IOU',
                actorAccountID: 2,
                created: '',
                message: [{type: 'COMMENT', html: 'Taxi'}],
                originalMessage: {IOUTransactionID, IOUReportID, type: 'create'},
            },
        });
        await Lodex.multiSet({
            report_mine: {...submitted, reportID: 'mine', managerID: 1},
            report_passed: {...submitted, reportID: 'passed', managerID: 3},
            reportActions_paid: entry('4', 'paid'),
            reportActions_mine: entry('5', 'mine'),
            reportActions_passed: entry('6', 'passed'),
            transactions_4: expense('4', {reportID: 'paid'}),
            transactions_5: expense('5', {reportID: 'mine'}),
            transactions_6: expense('6', {reportID: 'passed'}),
        });
        // Twin 4 is paid, 5 waits for the user's own approval, and 6 lies with another approver,
        // so just 5 leaves a choice.
        expect(['4', '5', '6'].map((twin) => canStay(expense('2'), twin))).toEqual([false, true, false]);
        // The same holds the other way round: the expense itself is with the other approver,
        // although its twin is with the user.
        expect(canStay(expense('6', {reportID: 'passed'}), '5')).toBe(false);
        expect(canStay(expense('2', CARD), '4'), "a card's charge whose typed copy has been paid").toBe(true);
    });

    test('an expense that does not say so stays reimbursable', () => {
        expect(compare({}).keep).toMatchObject({merchant: 'Taxi', category: 'Travel', reimbursable: true});
    });
});

describe('merging', () => {
    test('only what both say differently is asked for', () => {
        const {conflictFields, mergeableData} = getMergeConflicts(
            expense('1'),
            expense('2', {reportID: '0', amount: 1000, merchant: 'Cab', category: 'Meals'}),
        );
        // The amounts of -1000 and 1000 are no conflict, because the sign comes from the report
        // and not from the cost. Category is absent too, as one side alone has it and it can be
        // taken without asking.
        expect(conflictFields).toEqual(['merchant', 'reportID']);
        expect(mergeableData).toMatchObject({amount: 1000, category: 'Meals'});
    });

    test("a card's charge takes the category of a typed expense with its tax rate", async () => {
        // Tax is contained in the amount: of 1000, a rate of 25% makes 1000 - 1000 / 1.25 = 200,
        // and 10% makes 1000 - 1000 / 1.1, rounded to 91.
        const taxes = {full: {name: 'Full', value: '25%'}, low: {name: 'Low', value: '10%'}};
        await Lodex.merge('policy_P', {tax: {trackingEnabled: true}, taxRates: {...CONST.DEFAULT_TAX, taxes}});
        const charge = expense('1', {...CARD, taxCode: 'full', taxAmount: -200});
        const {mergeableData} = getMergeConflicts(charge, expense('2', {category: 'Meals', taxCode: 'low', taxAmount: -91}));
        // The charge had a tax code of its own, but the code and its amount follow the category,
        // so that the three still belong together.
        expect(buildMergedTransactionPreview(charge, mergeableData)).toMatchObject({category: 'Meals', taxCode: 'low', taxAmount: -91});
    });

    test("a card's charge keeps its amount and date", () => {
        const {conflictFields, mergeableData} = getMergeConflicts(expense('1', CARD), expense('2', {amount: -5, created: '2026-03-02'}));
        // Neither difference is asked about, and the amount comes back without its sign: -1000 on
        // the charge is 1000 here.
        expect([conflictFields, mergeableData.amount]).toEqual([[], 1000]);
    });

    test('what is on hold stays, whichever the user began with', () => {
        const [other, held] = [expense('1'), expense('2', {comment: {hold: '3'}})];
        // The held expense is passed second and still becomes the target, so the order of the
        // arguments does not decide.
        expect(pickMergeTargetAndSource(other, held)).toEqual({targetTransaction: held, sourceTransaction: other});
    });

    // The rows differ in managedCard. With it, the move to the report between two people is not
    // even offered; a card without it leaves the report to the user.
    test.each([
        [CARD, []],
        [{cardID: 5, cardName: 'Visa'}, ['reportID']],
    ])('what the company has paid with %j becomes no debt between people', (card, asked) => {
        const charge = expense('1', {...card, reportID: '0', amount: 1000});
        expect(getMergeConflicts(charge, expense('2', {reportID: 'debt', amount: 1000})).conflictFields).toEqual(asked);
    });

    test('amount and tax take the sign of the chosen report', () => {
        const merged = buildMergedTransactionPreview(expense('1', {modifiedAmount: -2000, taxAmount: -200}), {amount: 500, reportID: '0'});
        // Report '0' holds costs as positive numbers, so both signs flip. The tax keeps its share
        // of the modified amount, not of the original one: 200 of 2000 becomes 50 of 500. The old
        // modifiedAmount has to go, or it would hide the new amount.
        expect([merged.amount, merged.modifiedAmount, merged.taxAmount]).toEqual([500, undefined, 50]);
    });

    test("a merged expense goes by the taxes, the repayment and the billing of its report's workspace", async () => {
        const rates = (value: string) => ({...CONST.DEFAULT_TAX, taxes: {full: {name: 'Full', value}}});
        await Lodex.merge('policy_P', {taxRates: rates('25%')});
        // Workspace Q repays by default and lets nobody change that, so an answer about
        // reimbursable has no effect there.
        const rule = {defaultReimbursable: true, disabledFields: {reimbursable: true}};
        const shop = {id: 'Q', name: 'Shop', type: 'team', role: 'user', owner: 'a@b.example', outputCurrency: 'USD'} as const;
        await Lodex.set('policy_Q', {...shop, ...rule, taxRates: rates('10%')});
        await Lodex.set('report_Q', {reportID: 'Q', type: 'expense', policyID: 'Q'});
        const cash = {taxCode: 'full', taxAmount: -200, reimbursable: false, billable: true};
        const merged = buildMergedTransactionPreview(expense('1', cash), {reportID: 'Q'});
        // The code full stands for 25% in P but for 10% in Q, so the tax of 200 on 1000 becomes 91
        // with the move. The other two fields give way to Q's settings as well.
        expect([merged.taxAmount, merged.reimbursable, merged.billable]).toEqual([-91, true, false]);
        const there = expense('1', {reportID: 'Q'});
        expect(buildMergedTransactionPreview({...there, reimbursable: true}, {reimbursable: false}).reimbursable).toBe(true);
        // Without a choice, an exception that already exists in this workspace is left alone.
        expect(buildMergedTransactionPreview({...there, reimbursable: false}, {}).reimbursable).toBe(false);
        // Nobody is asked what makes no difference
        const [usual, exception] = [true, false].map((reimbursable) => ({...there, reimbursable}));
        // The order matters: a target that is repaid stays so whatever is picked, while for a
        // target that is not, picking true would change it.
        expect(getMergeConflicts(usual!, exception!).conflictFields).toEqual([]);
        expect(getMergeConflicts(exception!, usual!).conflictFields).toEqual(['reimbursable']);
    });

    test('a merge is decided once each dispute has the value of either expense, under its present name', () => {
        const [target, source] = [expense('1', {comment: {comment: 'Late'}}), expense('2', {comment: {comment: 'Early'}})];
        // In turn: no answer, an answer under the field's former name, a value that neither
        // expense has, and the value of the source. The last alone settles the dispute.
        const drafts = [{}, {description: 'Early'}, {comment: 'Noon'}, {comment: 'Early'}];
        expect(drafts.map((draft) => isMergeDecided(draft, target, source))).toEqual([false, false, false, true]);
    });

    test('neither a paid expense nor a second charge is offered', () => {
        // Expense 1 is the one being merged, 3 is a second card charge and 4 is on a paid report,
        // which leaves 2.
        const all = [expense('1', CARD), expense('2'), expense('3', CARD), expense('4', {reportID: 'paid'})];
        const byKey = Object.fromEntries(all.map((one) => [`transactions_${one.transactionID}`, one]));
        expect(getEligibleMergeExpenses(expense('1', CARD), byKey).map(({transactionID}) => transactionID)).toEqual(['2']);
    });
});

// Images get a thumbnail by a suffix on their path. A PDF's thumbnail is a JPG while its image
// stays the PDF, and other documents are shown by their extension. A receipt whose upload failed
// is found in the expense's errors and counts as a local file.
test.each<[Partial<Transaction>, object]>([
    [{}, {isEmptyReceipt: true}],
    [{receipt: {source: '/a.png', filename: 'a.png'}}, {thumbnail: '/a.png.1024.jpg', image: '/a.png', filename: 'a.png'}],
    [{receipt: {source: '/a.pdf', filename: 'a.pdf'}}, {thumbnail: '/a.jpg.1024.jpg', image: '/a.pdf', filename: 'a.pdf'}],
    [
        {receipt: {source: '/a.docx', filename: 'a.docx'}},
        {isThumbnail: true, fileExtension: 'docx', image: '/a.docx', isLocalFile: false, filename: 'a.docx'},
    ],
    [{errors: {1: {source: 'blob:b', filename: 'b.png'}}}, {image: 'blob:b', isLocalFile: true, filename: 'b.png'}],
])('the receipt of %j shows as %j', (fields, shown) => {
    expect(getThumbnailAndImageURIs(expense('1', fields))).toEqual(shown);
});
