// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {buildMergeDuplicatesParams} from '@src/libs/expenses/duplicates';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getChildTransactions} from '@src/libs/expenses/getChildTransactions';
import {getForReportAction} from '@src/libs/expenses/ModifiedExpenseMessageBuilder';
import {
    getReportTransactions,
    getTransaction,
    getTransactionDetails,
    hasRejectedViolation,
    isDistanceRequest,
    isDuplicate,
    isOnHold,
} from '@src/libs/expenses/TransactionUtils';
import {getAllReportActions, getReport, getSelfDMReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getDistanceRateCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getService, ILSE, startSignedInClient, switchPerson, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import type {WholeAction} from '../../../../tests/wholeAction';
import {createRequestedExpense} from './create';
import {getRoute, removeWaypoint, saveWaypoint} from './distance';
import {dismissDuplicateTransactionViolation, getReviewNavigationRoute, markAsCash, mergeDuplicates, resolveDuplicates} from './duplicates';
import * as edit from './edit';
import {sendTransactionMerge} from './mergeTransaction';
import {moveExpensesToReport} from './moveExpensesToReport';
import {detachReceipt, replaceReceipt} from './receipts';
import {deleteMoneyRequest, deleteTrackExpense} from './remove';
import {describeSplitSource, initSplitExpense, initSplitExpenseItemData, updateSplitTransactions} from './split';

/**
 * These IDs are also prefixes: an expense's ID here is its report's ID plus two digits, so the
 * first expense of `MILEAGE` is `420000000000000301`. A changed report ID therefore changes the
 * expense IDs built from it below.
 */
const [FAIR, MILEAGE, APPROVED, IOU, CHAT] = [
    '4200000000000200',
    '4200000000000003',
    '4200000000000201',
    '4200000000000204',
    '4100000000000005',
];
/**
 * The cast to a tuple lets the five names be plain strings. It must have as many entries as the
 * list of endings, because the compiler cannot check that against the result of `map`.
 */
const [BISTRO, SHUTTLE, OTHER_SHUTTLE, POSTERS, PAPER] = ['01', '02', '03', '04', '05'].map((end) => `${FAIR}${end}`) as [
    string,
    string,
    string,
    string,
    string,
];
const [NGOZI_CHAT, NGOZI] = ['4100000000000004', 5106];
const [DRIVE, TICKET, INVOICED] = [`${MILEAGE}01`, `${IOU}01`, '420000000000020301'];
const STOPS = {
    waypoint0: {address: '14 Harbor Street, Portland', lat: 43.6591, lng: -70.2568},
    waypoint1: {address: '95 Main Street, Freeport', lat: 43.857, lng: -70.1031},
};

/**
 * The cast hides that a deleted expense is undefined. Rows that delete something rely on this and
 * compare the result with `toBeUndefined()`, while reading a property of a missing expense throws.
 */
const expense = (transactionID: string) => getTransaction(transactionID) as Transaction;
const details = (transactionID: string) => getTransactionDetails(expense(transactionID));
/**
 * Looked up anew at each call, because moving an expense can give it another entry. For that
 * reason the rows call it inside `run` and `shows` rather than keeping the ID in a constant.
 */
const threadOf = (transactionID: string) => findExpenseEntry(expense(transactionID))?.childReportID;
/**
 * A report that doesn't exist counts as 0. On the expense reports used here spending is negative,
 * so an expense of $30.00 adds -3000 to this total.
 */
const totalOf = (reportID: string) => getReport(reportID)?.total ?? 0;
const owedByNgozi = () => getReportTransactions(getReport(NGOZI_CHAT)?.iouReportID);
/**
 * Copies the expense `of` into a part with its own ID and amount. The amount is given as a
 * positive number of cents, although the stored expense on a report is negative.
 */
const part = (of: string, transactionID: string, amount: number) => initSplitExpenseItemData(expense(of), {transactionID, amount});
/**
 * The list is the complete new set of parts: an ID that is new gets created, one that is known
 * gets changed, and one left out gets deleted. A single part with the whole amount undoes the
 * split. The result says whether the split was sent, which the tests below read as true or false.
 */
const split = (originalTransactionID: string, ...splitExpenses: Array<ReturnType<typeof part>>) =>
    updateSplitTransactions({transactionData: {reportID: FAIR, originalTransactionID, splitExpenses}});

function lastSentence(transactionID: string) {
    // The newest action is found by comparing `created` as text, so the sentence belongs to the
    // latest change only if the timestamps sort in the order of time. A row must therefore read
    // its sentence before another change is made to the same expense.
    const reportAction = Object.values(getAllReportActions(threadOf(transactionID)))
        .toSorted((one, other) => one.created.localeCompare(other.created))
        .at(-1);
    return getForReportAction({reportAction, policyID: getReport(FAIR)?.policyID});
}

/** Changes the unit of the workspace's drives. */
function countIn(unit: 'km' | 'mi') {
    const policy = getPolicy(getReport(expense(DRIVE).reportID)?.policyID);
    const {customUnitID = ''} = getDistanceRateCustomUnit(policy) ?? {};
    // The change is made in the service's world and not through an action of the client, as if
    // somebody else had edited the workspace. Merging leaves the rates and the other attributes of
    // the unit as they are.
    getService().world.change((change) => change.merge(`policy_${policy?.id}`, {customUnits: {[customUnitID]: {attributes: {unit}}}}));
}

function remove(transactionID: string) {
    // The report is read at the moment of deletion, so that a second call in the same turn passes
    // on the totals that the first has already changed.
    const report = getReport(expense(transactionID).reportID);
    deleteMoneyRequest(
        transactionID,
        findExpenseEntry(expense(transactionID))!,
        undefined,
        undefined,
        report,
        getReport(report?.parentReportID),
    );
}

/** Two more expenses on the fair's report that look alike. */
async function addPair(amount: number): Promise<[string, string]> {
    // The merchants differ but amount and date are the same. Each expense is answered before the
    // next is created, so both are known to the service when the pair is returned.
    for (const merchant of ['Kiosk', 'Kiosk East']) {
        createRequestedExpense({
            report: getReport(FAIR),
            participantParams: {participant: {reportID: CHAT, isPolicyExpenseChat: true}},
            transactionParams: {amount, currency: 'USD', created: '2026-12-01', merchant},
            shouldHandleNavigation: false,
        });
        await untilAnswered();
    }
    // The pair is recognised by its amount alone, with the sign turned: 777 is looked up as -777.
    // Every caller therefore needs an amount that no other expense on this report has, or the
    // first two matches may be the wrong ones.
    return getReportTransactions(FAIR)
        .filter((added) => added.amount === -amount)
        .map(({transactionID}) => transactionID) as [string, string];
}

function review([kept, other]: [string, string]) {
    // Called for what it leaves under `REVIEW_DUPLICATES`, which the next statement reads; the
    // route it returns is not needed. `Kiosk West` is the merchant of neither expense, so finding
    // it later proves that the choice made in the review was used.
    getReviewNavigationRoute(undefined, threadOf(kept) ?? '', expense(kept), [expense(other)]);
    return buildMergeDuplicatesParams(
        {...Lodex.getCached(LODEXKEYS.REVIEW_DUPLICATES)!, merchant: 'Kiosk West'},
        [expense(other)],
        expense(kept),
    );
}

/** A row that also says by how much the fair's report gets dearer, at once and for good. */
function changesTotal(by: number, row: WholeAction): WholeAction {
    // Shared by `prepare` and `shows` of this one row, so each row that is wrapped keeps its own
    // starting total.
    let before = 0;
    return {
        ...row,
        prepare: async () => {
            await row.prepare?.();
            await untilAnswered();
            // Read only after the row's own preparation has been answered, so that expenses added
            // there don't count as part of the change. In the row with 777, for instance, both new
            // expenses are already in this number.
            before = totalOf(FAIR);
        },
        shows: () => {
            // Spending is negative, so the difference is taken the other way round: going from
            // $21.50 to $30.00 lowers the total by 850 and gives +850 here.
            expect(before - totalOf(FAIR)).toBe(by);
            row.shows?.();
        },
    };
}

/**
 * Set in `prepare` and read in `run` and `shows` of the two rows about duplicates. The second of
 * them overwrites it, so these rows can't overlap.
 */
let pair: [string, string];
/**
 * Handed to each row as `ignore` where the rows are registered. The list mixes patterns with one
 * exact key.
 */
const OF_THIS_DEVICE = [/recent/i, /^keptFile_/, LODEXKEYS.REVIEW_DUPLICATES];

beforeAll(async () => {
    await IntlStore.load('en');
    // Vitest calls a function returned from `beforeAll` once the tests are done, which stops the
    // client. The texts are loaded first because the rows compare whole English sentences.
    return (await startSignedInClient()).stop;
});

/**
 * The rows share one client and one service, and build on each other, so their order matters. The
 * shuttle goes from 2150 to 3000, leaves the report, becomes 1001, comes back, is split into 500
 * and 501, then into 1 and 1000, and ends as the single expense `901`. Moving or removing a row
 * changes the numbers that later ones expect.
 */
const rows: WholeAction[] = [
    {
        name: 'keeping all duplicates',
        run: () => dismissDuplicateTransactionViolation([SHUTTLE, OTHER_SHUTTLE], ILSE, getReport(FAIR)),
        shows: () => expect(isDuplicate(expense(SHUTTLE))).toBe(false),
        isSilent: true,
    },
    changesTotal(850, {
        name: 'changing an amount',
        run: () =>
            edit.updateMoneyRequestAmountAndCurrency({
                transactionID: SHUTTLE,
                transactionThreadReportID: threadOf(SHUTTLE),
                amount: 3000,
                currency: 'USD',
            }),
        shows: () => expect(lastSentence(SHUTTLE)).toBe('changed the amount to $30.00 (previously $21.50)'),
    }),
    {
        name: 'changing a foreign amount',
        run: () =>
            edit.updateMoneyRequestAmountAndCurrency({
                transactionID: BISTRO,
                transactionThreadReportID: threadOf(BISTRO),
                amount: 5000,
                currency: 'EUR',
            }),
        // The converted amount is negative like the other amounts on this report. The bound is
        // loose on purpose of the comparison: 50.00 euros need only come to more than 40.00 in the
        // report's currency, whatever the exact rate.
        accepted: () => expect(expense(BISTRO).convertedAmount).toBeLessThan(-4000),
    },
    {
        name: 'changing what a friend owes',
        run: () =>
            edit.updateMoneyRequestAmountAndCurrency({
                transactionID: TICKET,
                transactionThreadReportID: threadOf(TICKET),
                amount: 5000,
                currency: 'EUR',
            }),
        // Unlike on an expense report, the total of what a friend owes is positive. The report
        // also takes over the currency of the changed expense.
        shows: () => expect(getReport(IOU)).toMatchObject({total: 5000, currency: 'EUR'}),
    },
    {
        name: 'changing a date',
        run: () => edit.updateMoneyRequestDate(SHUTTLE, threadOf(SHUTTLE), undefined, undefined, '2026-12-02'),
        shows: () => expect(details(SHUTTLE)?.created).toBe('2026-12-02'),
    },
    {
        name: 'changing a merchant',
        run: () => edit.updateMoneyRequestMerchant(SHUTTLE, threadOf(SHUTTLE), 'Tram'),
        shows: () => expect(lastSentence(SHUTTLE)).toBe('changed the merchant to "Tram" (previously "Airport Shuttle")'),
    },
    {
        name: 'changing a description',
        run: () => edit.updateMoneyRequestDescription(SHUTTLE, threadOf(SHUTTLE), '*Late*'),
        shows: () => expect(lastSentence(SHUTTLE)).toBe('set the description to "*Late*"'),
    },
    {
        name: 'removing a category',
        run: () => edit.updateMoneyRequestCategory(SHUTTLE, threadOf(SHUTTLE), ''),
        shows: () => expect(lastSentence(SHUTTLE)).toBe('removed the category (previously "Ground transport")'),
    },
    {
        name: 'changing a tag',
        run: () => edit.updateMoneyRequestTag(SHUTTLE, threadOf(SHUTTLE), 'Studio'),
        shows: () => expect(details(SHUTTLE)?.tag).toBe('Studio'),
    },
    {
        name: 'tagging an invoice, of which its customer hears nothing',
        run: () => edit.updateMoneyRequestTag(INVOICED, threadOf(INVOICED), 'Studio'),
        shows: () => {
            expect(details(INVOICED)?.tag).toBe('Studio');
            // The whole thread is searched as text, so the new tag may not turn up in any field of
            // any action, not just in the visible message.
            expect(JSON.stringify(getAllReportActions(threadOf(INVOICED)))).not.toContain('Studio');
        },
    },
    {name: 'making it billable', run: () => edit.updateMoneyRequestBillable(SHUTTLE, threadOf(SHUTTLE), true)},
    {
        name: 'making it not reimbursable',
        run: () => edit.updateMoneyRequestReimbursable(SHUTTLE, threadOf(SHUTTLE), false),
        // The shuttle costs 3000 since an earlier row and is the only expense counted here.
        // Nothing of it is on hold, so both totals are the same.
        shows: () => expect(getReport(FAIR)).toMatchObject({nonReimbursableTotal: -3000, unheldNonReimbursableTotal: -3000}),
    },
    {
        name: 'changing the tax rate',
        run: () =>
            edit.updateMoneyRequestTaxRate({
                transactionID: SHUTTLE,
                optimisticReportActionID: threadOf(SHUTTLE),
                taxCode: 'id_VAT',
                taxAmount: 500,
            }),
    },
    {
        name: 'changing the tax',
        run: () => edit.updateMoneyRequestTaxAmount(SHUTTLE, threadOf(SHUTTLE), 300),
        // The tax is given as a positive number and stored with the sign of the expense, so 300
        // becomes -300. `details` would show it as positive again.
        shows: () => expect(expense(SHUTTLE).taxAmount).toBe(-300),
    },
    {
        name: 'naming attendees',
        run: () => edit.updateExpenseAttendees(SHUTTLE, threadOf(SHUTTLE), [{displayName: 'Ada'}]),
        shows: () => expect(lastSentence(SHUTTLE)).toBe('set the attendees to Ada'),
    },
    {
        name: 'typing a distance',
        run: () => edit.updateMoneyRequestDistance({transactionID: DRIVE, transactionThreadReportID: threadOf(DRIVE), distance: 10}),
        shows: () => expect(lastSentence(DRIVE)).toMatch(/^changed the distance to 10.00 mi @/),
    },
    {
        name: 'typing a distance in the unit that the workspace had before',
        prepare: () => countIn('km'),
        run: () => edit.updateMoneyRequestDistance({transactionID: DRIVE, transactionThreadReportID: threadOf(DRIVE), distance: 50}),
        // The 50 is still counted in miles, the unit the drive had, and only then turned into the
        // workspace's new unit: 50 × 1.609344 = 80.47 km.
        shows: () => expect(details(DRIVE)?.merchant).toMatch(/^80.47 km @/),
    },
    {
        name: 'changing the stops',
        prepare: () => countIn('mi'),
        run: () => edit.updateMoneyRequestDistance({transactionID: DRIVE, transactionThreadReportID: threadOf(DRIVE), waypoints: STOPS}),
        // 15.68 miles is the distance as the crow flies between the two points in `STOPS`, so
        // changing their coordinates changes this number. The unit was put back to miles just
        // before, as the previous row left it at kilometres.
        accepted: () => expect(details(DRIVE)?.merchant).toMatch(/^15.68 mi @/),
    },
    {
        name: 'choosing the rate',
        run: () => edit.updateMoneyRequestDistanceRate(DRIVE, threadOf(DRIVE), details(DRIVE)?.customUnitRateID ?? ''),
    },
    {
        name: 'typing a distance when the workspace has dropped the rate',
        // Points the drive at a rate ID that the workspace doesn't have, so the rate can't be
        // looked up by its ID any more. The tax is negative because this writes the stored form.
        prepare: () =>
            getService().world.change((change) =>
                change.merge(`transactions_${DRIVE}`, {
                    taxCode: 'id_VAT',
                    taxAmount: -110,
                    comment: {customUnit: {customUnitRateID: 'dropped'}},
                }),
            ),
        run: () => edit.updateMoneyRequestDistance({transactionID: DRIVE, transactionThreadReportID: threadOf(DRIVE), distance: 20}),
        // 20 miles at 70 cents make 1400, so the drive keeps a price per mile even though its rate
        // ID leads nowhere.
        shows: () => expect(details(DRIVE)).toMatchObject({amount: 1400, taxAmount: 140, merchant: '20.00 mi @ $0.70 / mi'}),
    },
    {
        name: 'typing a distance at a rate that is switched off by now',
        prepare: () => {
            const policy = getPolicy(getReport(MILEAGE)?.policyID);
            const {customUnitID = ''} = getDistanceRateCustomUnit(policy) ?? {};
            // The rate exists but is disabled, which differs from the row before, where it was
            // missing. The drive must not be marked as out of policy for using it. The next row
            // raises this same rate, so its ID has to stay `old`.
            const rates = {old: {customUnitRateID: 'old', name: 'Last year', rate: 70, currency: 'USD', enabled: false}};
            getService().world.change((change) => {
                change.merge(`policy_${policy?.id}`, {customUnits: {[customUnitID]: {rates}}});
                change.merge(`transactions_${DRIVE}`, {comment: {customUnit: {customUnitRateID: 'old'}}});
            });
        },
        run: () => edit.updateMoneyRequestDistance({transactionID: DRIVE, transactionThreadReportID: threadOf(DRIVE), distance: 30}),
        shows: () =>
            expect(Lodex.getCached(`transactionViolations_${DRIVE}`)).not.toContainEqual(
                expect.objectContaining({name: CONST.VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY}),
            ),
    },
    {
        name: 'typing a distance after the rate has risen, also where the merchant has a comma in its thousands',
        prepare: () => {
            const policy = getPolicy(getReport(MILEAGE)?.policyID);
            const {customUnitID = ''} = getDistanceRateCustomUnit(policy) ?? {};
            // Only the rate is merged, so the name, the currency and the disabled state from the
            // row before remain.
            const customUnits = {[customUnitID]: {rates: {old: {rate: 180_000}}}};
            getService().world.change((change) => {
                change.merge(`policy_${policy?.id}`, {customUnits});
                change.merge(`transactions_${DRIVE}`, {modifiedMerchant: '30.00 mi @ $1,700.00 / mi'});
            });
        },
        run: () => edit.updateMoneyRequestDistance({transactionID: DRIVE, transactionThreadReportID: threadOf(DRIVE), distance: 20}),
        // The price comes from the drive's merchant, not from the raised rate: 20 × 170,000 =
        // 3,400,000, while the new rate would give 3,600,000. Reading `$1,700.00` only up to the
        // comma would give a far smaller amount. The new merchant is written without the comma.
        shows: () => expect(details(DRIVE)).toMatchObject({amount: 3_400_000, merchant: '20.00 mi @ $1700.00 / mi'}),
    },
    {name: 'detaching a receipt', run: () => detachReceipt(SHUTTLE), shows: () => expect(expense(SHUTTLE).receipt).toBeUndefined()},
    {
        name: 'replacing a receipt',
        run: () =>
            replaceReceipt({transactionID: SHUTTLE, file: new File(['paper'], 'tram.png', {type: 'image/png'}), source: 'blob:tram'}),
        // At first the receipt points to the local `blob:` source. Only after the answer does it
        // have a path under `/files/`, so this can't be checked in `shows`.
        accepted: () => expect(expense(SHUTTLE).receipt?.source).toMatch(/^\/files\/.*tram.png/),
    },
    {
        name: 'marking as cash',
        prepare: () =>
            getService().world.change((change) =>
                change.set(`transactionViolations_${SHUTTLE}`, [{name: CONST.VIOLATIONS.RTER, type: 'warning'}]),
            ),
        run: () => markAsCash(SHUTTLE, threadOf(SHUTTLE)),
        shows: () =>
            expect(Lodex.getCached(`transactionViolations_${SHUTTLE}`)).not.toContainEqual(
                expect.objectContaining({name: CONST.VIOLATIONS.RTER}),
            ),
        isSilent: true,
    },
    changesTotal(-5150, {
        name: 'moving expenses to another report',
        // The fair's report gets cheaper by both expenses: 3000 for the changed shuttle and 2150
        // for the other one, which make 5150.
        run: () => moveExpensesToReport([SHUTTLE, OTHER_SHUTTLE], getReport(MILEAGE)),
        shows: () => expect(getReport(threadOf(SHUTTLE))?.parentReportID).toBe(MILEAGE),
    }),
    {
        name: 'taking them off their report',
        run: () => moveExpensesToReport([SHUTTLE, OTHER_SHUTTLE], undefined),
        // Off a report, amounts are stored as positive numbers, so -3000 and -300 turn into 3000
        // and 300. Report ID `0` stands for an expense that is on no report.
        shows: () => expect(expense(SHUTTLE)).toMatchObject({reportID: '0', modifiedAmount: 3000, taxAmount: 300}),
    },
    {
        name: 'editing a tracked expense',
        run: () =>
            edit.updateMoneyRequestAmountAndCurrency({
                transactionID: SHUTTLE,
                transactionThreadReportID: threadOf(SHUTTLE),
                amount: 1001,
                currency: 'USD',
            }),
    },
    {
        name: 'changing its tax rate',
        run: () =>
            edit.updateMoneyRequestTaxRate({
                transactionID: SHUTTLE,
                optimisticReportActionID: threadOf(SHUTTLE),
                taxCode: 'id_FOOD',
                taxAmount: 131,
                policy: getPolicy(getReport(FAIR)?.policyID),
            }),
        shows: () => expect(lastSentence(SHUTTLE)).toBe('set the tax rate to 15%'),
    },
    {
        name: 'deleting a tracked expense',
        run: () =>
            deleteTrackExpense({
                chatReportID: getSelfDMReport()?.reportID,
                chatReport: getSelfDMReport(),
                transactionID: OTHER_SHUTTLE,
                reportAction: findExpenseEntry(expense(OTHER_SHUTTLE))!,
            }),
        shows: () => expect(expense(OTHER_SHUTTLE)).toBeUndefined(),
    },
    changesTotal(1001, {name: 'putting a tracked expense on a report', run: () => moveExpensesToReport([SHUTTLE], getReport(FAIR))}),
    changesTotal(0, {
        name: 'splitting an expense',
        // 500 and 501 add up to 1001, so the report's total stays the same although the original
        // is replaced by its parts.
        run: () => split(SHUTTLE, part(SHUTTLE, '901', 500), part(SHUTTLE, '902', 501)),
        shows: () => expect(getChildTransactions(undefined, undefined, SHUTTLE).map(({amount}) => amount)).toEqual([-500, -501]),
    }),
    changesTotal(0, {
        name: 'changing the parts',
        // `901` is kept with 1, `903` is new with 1000, and `902` is deleted because it is not
        // listed. The original is still the shuttle, even though the parts are now copied from
        // `901`.
        run: () => split(SHUTTLE, part('901', '901', 1), part('901', '903', 1000)),
        accepted: () => expect(expense('902')).toBeUndefined(),
    }),
    changesTotal(0, {
        name: 'splitting a drive that was rejected',
        prepare: () =>
            getService().world.change((change) => {
                const rejection = {name: CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE, type: 'violation', showInReview: true};
                // `set` replaces the whole list, so the rejection is the only violation the drive
                // has when it is split. Both parts must inherit it.
                change.set(`transactionViolations_${DRIVE}`, [rejection]);
            }),
        run: () => split(DRIVE, part(DRIVE, '907', 500), part(DRIVE, '908', Math.abs(details(DRIVE)?.amount ?? 0) - 500)),
        shows: () => {
            expect(Math.abs(details('907')?.amount ?? 0)).toBe(500);
            const rejected = ['907', '908'].map((id) => hasRejectedViolation(Lodex.getCached(`transactionViolations_${id}`)));
            expect(rejected).toEqual([true, true]);
        },
    }),
    changesTotal(0, {
        name: 'undoing a split',
        // One part that holds the full 1001 is no split any more: `901` loses its link to the
        // original and lives on as an ordinary expense. Later rows and tests go on using it under
        // this ID.
        run: () => split(SHUTTLE, part('901', '901', 1001)),
        shows: () => expect(expense('901').comment?.originalTransactionID).toBeUndefined(),
    }),
    {
        name: 'splitting a drive',
        // The parts `907` and `908` from the earlier row are not listed and so give way to these
        // two. A part stops being a distance request, but its merchant still shows the miles and
        // the rate.
        run: () => split(DRIVE, {...part(DRIVE, '911', 100), category: 'Lodging'}, part(DRIVE, '912', (details(DRIVE)?.amount ?? 0) - 100)),
        shows: () =>
            expect([isDistanceRequest(expense('911')), details('911')?.merchant]).toEqual([false, expect.stringContaining(' mi @ ')]),
    },
    {
        name: 'undoing the split of a drive',
        run: () => split(DRIVE, part('911', '911', details(DRIVE)?.amount ?? 0)),
        shows: () => {
            // The original drive can still be read after the split, and it is what the remaining
            // expense is measured against: unit, stops and tax must all have come back to `911`.
            const [{comment: drive}, {comment: whole}] = [expense(DRIVE), expense('911')];
            expect([whole?.customUnit, whole?.waypoints]).toEqual([drive?.customUnit, drive?.waypoints]);
            expect(details('911')?.taxAmount).toBe(details(DRIVE)?.taxAmount);
        },
    },
    changesTotal(0, {
        name: 'holding a duplicate',
        prepare: async () => {
            pair = await addPair(777);
            // Only the expense that will be held gets a receipt. That the kept one has it
            // afterwards shows that it was carried over during the review.
            replaceReceipt({transactionID: pair[1], file: new File(['paper'], 'kiosk.png', {type: 'image/png'}), source: 'blob:kiosk'});
        },
        run: () => resolveDuplicates(review(pair)),
        shows: () => {
            expect(pair.map((id) => [isOnHold(expense(id)), isDuplicate(expense(id))])).toEqual([
                [false, false],
                [true, false],
            ]);
            // The held 777 still counts in the total but not in the unheld one. As totals are
            // negative, leaving it out adds 777: a total of -10000 would go with an unheld total
            // of -9223.
            expect(getReport(FAIR)?.unheldTotal).toBe(totalOf(FAIR) + 777);
            expect(expense(pair[0])).toMatchObject({receipt: {source: expense(pair[1]).receipt?.source}, filename: 'kiosk.png'});
        },
    }),
    changesTotal(-888, {
        name: 'merging duplicates',
        prepare: async () => (pair = await addPair(888)),
        // One of two expenses of 888 disappears, so the total changes by that amount once. The
        // kept one takes the merchant chosen in `review`.
        run: () => mergeDuplicates(review(pair)),
        shows: () => expect(details(pair[0])?.merchant).toBe('Kiosk West'),
    }),
    changesTotal(5000 - 1001, {
        name: "merging with a report's last expense",
        // The expense `901` goes from 1001 to 5000, so the fair's report gets dearer by 3999. The
        // ticket was the last expense on its own report, so that report has to vanish with it.
        run: () =>
            sendTransactionMerge({
                mergeTransactionID: '901',
                mergeTransaction: {amount: 5000, comment: 'Both'},
                targetTransaction: expense('901'),
                sourceTransaction: expense(TICKET),
            }),
        accepted: () => expect([getReport(IOU), expense(TICKET)]).toEqual([undefined, undefined]),
    }),
    changesTotal(-1500, {
        name: 'deleting one part of a split',
        // The posters and the paper are two parts of one original, 4500 each. A third of 1500 is
        // added before the total is taken, and `run` then deletes it by leaving it out.
        prepare: () => split(`${FAIR}99`, part(POSTERS, POSTERS, 4500), part(PAPER, PAPER, 4500), part(PAPER, '906', 1500)),
        run: () => split(`${FAIR}99`, part(POSTERS, POSTERS, 4500), part(PAPER, PAPER, 4500)),
    }),
    changesTotal(-9000, {
        name: 'deleting two expenses in one turn',
        run: () => {
            // Nothing is awaited between the two deletions, so the second has to build on the
            // total that the first has just shown. If it started from the old one, only 4500 would
            // be taken off instead of 9000.
            remove(POSTERS);
            remove(PAPER);
        },
    }),
    {
        name: 'deleting all expenses of a report',
        run: () => getReportTransactions(MILEAGE).forEach(({transactionID}) => remove(transactionID)),
        // The chat must let go of the report at once, so that a new expense there doesn't land on
        // one that is about to go. The report itself is only expected to be gone after the answer.
        shows: () => expect(getReport(CHAT)?.iouReportID).not.toBe(MILEAGE),
        accepted: () => expect(getReport(MILEAGE)).toBeUndefined(),
    },
    {
        name: 'changing the only foreign expense among those that a friend owes',
        prepare: async () => {
            for (const currency of ['EUR', 'USD']) {
                createRequestedExpense({
                    report: getReport(NGOZI_CHAT),
                    participantParams: {participant: {accountID: NGOZI}},
                    transactionParams: {amount: 1000, currency, created: '2026-12-01', merchant: currency},
                    shouldHandleNavigation: false,
                });
                await untilAnswered();
            }
        },
        run: () => {
            const transactionID = owedByNgozi().find(({merchant}) => merchant === 'EUR')?.transactionID ?? '';
            edit.updateMoneyRequestAmountAndCurrency({
                transactionID,
                transactionThreadReportID: threadOf(transactionID),
                amount: 2000,
                currency: 'USD',
            });
        },
        // The changed expense brings 2000 and the other 1000, both in dollars now, so nothing
        // foreign is left in the total.
        shows: () => expect(getReport(owedByNgozi()[0]?.reportID)).toMatchObject({total: 3000, currency: 'USD'}),
    },
];

test('a refused amount shows its error under the tax only where that would have changed too', async () => {
    const {taxCode, taxAmount = 0} = expense(BISTRO);
    const fail = async (newTax: number) => {
        // Makes the service answer with a refusal until `stopRefusing` is called. That has to wait
        // for the answer, or the request could still be accepted.
        const stopRefusing = getService().faults.fail({jsonCode: 403});
        const edited = {transactionID: BISTRO, transactionThreadReportID: threadOf(BISTRO), amount: 7700, currency: 'EUR', taxCode};
        edit.updateMoneyRequestAmountAndCurrency({...edited, taxAmount: newTax});
        await untilAnswered();
        stopRefusing();
        return Object.keys(expense(BISTRO).errorFields ?? {});
    };
    // The stored tax is negative and the action takes a positive one, so the absolute value means
    // an unchanged tax, and no error may appear for it. With 123 the tax differs too and gets its
    // own error.
    expect(await fail(Math.abs(taxAmount))).toEqual(['amount', 'currency']);
    expect(await fail(123)).toEqual(['amount', 'currency', 'taxAmount']);
});

test('stops without a way between them are refused for that reason alone', async () => {
    const waypoints = {waypoint0: {address: '14 Harbor Street'}, waypoint1: {address: 'Atlantis'}};
    edit.updateMoneyRequestDistance({transactionID: DRIVE, transactionThreadReportID: threadOf(DRIVE), waypoints});
    await untilAnswered();
    expect(Object.values(expense(DRIVE).errorFields?.waypoints ?? {})).toEqual([expect.stringMatching('No route was found')]);
});

test('what was typed into a refused split is offered again until the expense changes', async () => {
    await switchPerson('ilse');
    const {amount = 0} = details(BISTRO) ?? {};
    const draftKey = `splitTransactionDraft_${BISTRO}` as const;
    const readParts = () => Lodex.getCached(draftKey)?.comment?.splitExpenses?.map((typed) => [typed.amount, typed.description]);
    initSplitExpense(undefined, undefined, expense(BISTRO));
    // The second share is whatever is left after the first 100, so the parts add up and the split
    // is sent. As the service refuses it, the IDs `900` and `901` remain free for the rows.
    const typed = [100, Math.abs(amount) - 100].map((share, index) => ({
        ...part(BISTRO, `90${index}`, share),
        description: `Guest ${index}`,
    }));
    const stopRefusing = getService().faults.fail({jsonCode: 403});
    expect(split(BISTRO, ...typed)).toBe(true);
    // Sending clears the draft at once. After the refusal, opening the split again must bring back
    // the typed amounts and descriptions.
    expect(readParts()).toBeUndefined();
    await untilAnswered();
    stopRefusing();
    initSplitExpense(undefined, undefined, expense(BISTRO));
    expect(readParts()).toEqual(typed.map(({amount: share, description}) => [share, description]));
    // A restart may bring the same expenses in another order
    expect(describeSplitSource([expense(BISTRO), expense(POSTERS)])).toBe(describeSplitSource([expense(POSTERS), expense(BISTRO)]));

    edit.updateMoneyRequestDescription(BISTRO, threadOf(BISTRO), 'With the press');
    await untilAnswered();
    initSplitExpense(undefined, undefined, expense(BISTRO));
    // A changed description makes the kept input outdated, so the draft starts from the expense
    // again and both parts get its new description.
    expect(readParts()?.map(([, description]) => description)).toEqual(['With the press', 'With the press']);
});

// Vitest runs tests in the order in which they are registered, so the three above come before the
// rows, and the ones below find what the rows have left behind.
testWholeActions(rows.map((row) => ({...row, ignore: OF_THIS_DEVICE})));

test('the parts of an expense share its tax to the cent, also in another category at the same rate, here and in the service', async () => {
    await setIsOffline(false);
    const [whole] = await addPair(300);
    const optimisticReportActionID = threadOf(whole);
    edit.updateMoneyRequestTaxRate({transactionID: whole, optimisticReportActionID, taxCode: 'id_REDUCED', taxAmount: 50});
    await untilAnswered();
    const IDs = ['911', '912', '913'];
    const readTaxes = () => IDs.map((id) => details(id)?.taxAmount);
    split(whole, part(whole, '911', 100), ...['912', '913'].map((id) => ({...part(whole, id, 100), category: 'Lodging'})));
    await untilShown();
    // 50 cents of tax on three equal parts would be 16.67 each. Rounding the running sum gives 17,
    // 33 and 50, and so 17, 16 and 17, with no cent lost. Rounding each part by itself would give
    // 51.
    expect(readTaxes()).toEqual([17, 16, 17]);
    await untilAnswered();
    expect(readTaxes()).toEqual([17, 16, 17]);
});

test('a part with another category has the tax of that, here and in the service', async () => {
    const [whole] = await addPair(224);
    split(whole, part(whole, '921', 112), {...part(whole, '922', 112), category: 'Lodging'});
    await untilShown();
    const readTaxes = () => ['921', '922'].map((id) => [details(id)?.taxCode, details(id)?.taxAmount]);
    const shown = readTaxes();
    // The tax is contained in the 112, and at 12% that is 112 × 12 / 112 = 12. The first part is
    // only compared with itself, before and after the answer.
    expect(shown[1]).toEqual(['id_REDUCED', 12]);
    await untilAnswered();
    expect(readTaxes()).toEqual(shown);
});

test('parts that do not add up are not sent', () => {
    // The expense has been 5000 since it was merged. The first pair makes 4999 and is a cent
    // short, while the second does make 5000 but has a negative part, so each is turned down for a
    // different reason.
    expect([
        split('901', part('901', '904', 2500), part('901', '905', 2499)),
        split('901', part('901', '904', 5001), part('901', '905', -1)),
    ]).toEqual([false, false]);
});

test('a draft gets the route through its stops and its amount, and loses both with a stop', async () => {
    const key = `${LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT}1` as const;
    const draft = () => Lodex.getCached(key);
    await setIsOffline(false);
    await Lodex.set(key, {
        transactionID: '1',
        amount: 0,
        currency: 'USD',
        created: '',
        merchant: '',
        comment: {waypoints: STOPS, customUnit: {customUnitRateID: CONST.CUSTOM_UNITS.FAKE_P2P_ID}},
    });
    getRoute('1', STOPS, 'draft');
    // `getRoute` is not awaited, so the draft is polled until the amount has been worked out from
    // the route.
    await expect.poll(() => draft()?.amount).toBeGreaterThan(900);

    saveWaypoint({transactionID: '1', index: 1, waypoint: {address: 'Atlantis'}, isDraft: true});
    await untilShown();
    // The old route no longer fits the new stop, so both the distance and the amount that came
    // from it are dropped right away, before another route is asked for.
    expect([draft()?.amount, draft()?.routes?.route0?.distance, draft()?.comment?.waypoints?.waypoint1]).toEqual([
        0,
        undefined,
        {address: 'Atlantis'},
    ]);
    getRoute('1', draft()?.comment?.waypoints ?? {}, 'draft');
    await expect.poll(() => draft()?.errorFields?.route).toBeTruthy();

    await removeWaypoint(draft(), '0', true);
    // With only two stops, removing the first leaves an empty place instead of moving the other
    // one up, so a drive always keeps a start and an end to fill in.
    expect(draft()?.comment?.waypoints).toEqual({waypoint0: {}, waypoint1: {address: 'Atlantis'}});
});

test('once a report is approved, its submitter can neither change nor delete nor move what is on it', async () => {
    await switchPerson('mateus');
    const transactionID = `${APPROVED}01`;
    const before = totalOf(APPROVED);
    edit.updateMoneyRequestAmountAndCurrency({transactionID, transactionThreadReportID: undefined, amount: 1, currency: 'USD'});
    // Each attempt is settled before the next begins, so every one starts from the unchanged
    // expense and not from what the one before showed in the meantime.
    await untilAnswered();
    remove(transactionID);
    await untilAnswered();
    moveExpensesToReport([transactionID], undefined);
    await untilAnswered();
    expect([totalOf(APPROVED), expense(transactionID).reportID, details(transactionID)?.amount]).toEqual([before, APPROVED, 15240]);
});
