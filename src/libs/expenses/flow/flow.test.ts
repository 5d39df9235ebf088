/*
 * Tests the steps of a new expense: where it goes after its first step, how its draft is
 * completed, what keeps it from being sent, and how its quantities and trip times are judged and
 * described. Most tests are tables whose rows change one shared draft or state. Some write to the
 * Lodex store, which `completeDraft` and its helpers read, and nothing here empties it between
 * tests, so a new test should mind the keys that are already in use.
 */
import {describe, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {translateLocal} from '@src/libs/formats/Localize';
import type {IOUType} from '@src/types/ExpenseStep';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {completeDraft, describeTripTime, findConfirmFault, findNextStep, getQuantityFault, getTaxOf} from '.';
import type {FlowState} from '.';

// The store has to know its keys before any test merges into it or `completeDraft` reads the last
// distance rates from it.
Lodex.init({keys: LODEXKEYS});

const chat = {reportID: 'chat'};
const defaultChat = {reportID: 'default'};
const person = {accountID: 7};
/**
 * Account 0 marks no person: `findNextStep` and `completeDraft` test the ID for truth, so this
 * participant goes by its report.
 */
const workspace = {accountID: 0, reportID: 'chat', isPolicyExpenseChat: true};

// Each row has a name, the type of expense, the state that differs from the usual one, and the
// part of the next step that matters.
test.each<[string, IOUType, Partial<FlowState>, object]>([
    ['without a report the user is asked', 'submit', {defaultChat}, {step: 'participants'}],
    ['so is one without a default workspace', 'create', {report: chat}, {step: 'participants'}],
    [
        'the default workspace takes it',
        'create',
        {defaultChat, isAutoReporting: true},
        {iouType: 'submit', chat: defaultChat, draftReportID: 'default'},
    ],
    ['unreported where reporting is not automatic', 'create', {defaultChat}, {reportID: 'default', draftReportID: '0'}],
    [
        'a chosen person is kept',
        'create',
        {defaultChat, draft: {amount: 5, participants: [person]}},
        {iouType: 'submit', reportID: 'begun'},
    ],
    [
        'in the chat with that person',
        'create',
        {defaultChat, draft: {amount: 5, reportID: 'theirs', participants: [person]}},
        {reportID: 'theirs'},
    ],
    ['but not for a negative amount', 'create', {defaultChat, draft: {amount: -5, participants: [person]}}, {chat: defaultChat}],
    [
        "the user's own chat tracks",
        'create',
        {defaultChat, selfChatID: 'own', draft: {amount: 5, participants: [{reportID: 'own'}]}},
        {iouType: 'track', reportID: 'own'},
    ],
    ['"request" is "submit"', 'request', {report: chat}, {step: 'confirmation', iouType: 'submit', backToReport: 'shown', chat}],
    ['"send" is "pay"', 'send', {report: chat}, {iouType: 'pay'}],
    ['a quick action is made at once', 'track', {report: chat, shouldSkipConfirmation: true}, {step: 'creation'}],
    ['but never for nobody in particular', 'create', {report: chat, defaultChat, shouldSkipConfirmation: true}, {step: 'confirmation'}],
    [
        'a change goes back',
        'submit',
        {params: {iouType: 'submit', reportID: '', backTo: 'there'}, report: chat, shouldSkipConfirmation: true},
        {step: 'back'},
    ],
])('where next: %s', (_, iouType, state, expected) => {
    // A row that brings its own `params` replaces these as a whole. The report "begun" is the last
    // resort of `findStepOutsideReports`: it comes back for a chosen person when neither the
    // participant nor the draft names a report.
    expect(findNextStep({params: {iouType, reportID: 'begun', backToReport: 'shown'}, ...state})).toMatchObject(expected);
});

/**
 * Sound as it stands for a workspace: 120.00 dollars with a merchant, and no category, tag or tax.
 * Rows spread their changes over it, so each fault comes from the row itself.
 */
const draft: Transaction = {
    transactionID: '1',
    amount: 12000,
    currency: 'USD',
    created: '2026-03-02',
    merchant: 'Osteria',
    participants: [workspace],
};
/**
 * The huge quantity causes no fault, because `findConfirmFault` judges the draft's amount and does
 * not multiply rates. The row that sets the amount itself to 10 ** 14 does fail.
 */
const DAY = {id: '1', name: 'Full day', rate: 100, quantity: 10 ** 12};
/**
 * "Oslo" and unit "1" match the policy in the test below. A different rate is a fault for a new
 * per diem, and a different unit for one with a linked tracked expense.
 */
const perDiemAt = (rate: number, customUnitID = '1'): Partial<Transaction> => ({
    iouRequestType: 'per-diem',
    comment: {customUnit: {customUnitID, customUnitRateID: 'Oslo', subRates: [{...DAY, rate}]}},
});
/**
 * Account 1 has a share but is not among the participants. With 12000 and 0 the sum is right, yet
 * the only participant owes nothing, which is the last fault in the list.
 */
const shares = (own: number, other: number) => ({participants: [person], splitShares: {1: {amount: own}, 7: {amount: other}}});

// An undefined third value means that the draft can be sent. The rows with 255 and 256 letters
// stand on both sides of the limit, and the drive of 10 ** 14 has no rate ID, so it gets past the
// check for stale rates and fails on its amount.
test.each<[IOUType, Partial<Transaction>, string | undefined]>([
    ['submit', {participants: [], merchant: ''}, 'iou.error.noParticipantSelected'],
    ['invoice', {participants: [{isSender: true}]}, 'iou.error.noParticipantSelected'],
    ['submit', {merchant: '(none)'}, 'iou.error.invalidMerchant'],
    ['submit', {merchant: '(none)', participants: [person]}, undefined],
    ['submit', {merchant: '(none)', amount: 0, receipt: {source: 'blob:1'}}, undefined],
    ['submit', {category: 'c'.repeat(255)}, undefined],
    ['submit', {category: 'c'.repeat(256)}, 'iou.error.invalidCategoryLength'],
    ['submit', {tag: 'Gone'}, 'violations.tagOutOfPolicy'],
    ['submit', {taxCode: 'gone'}, 'violations.taxOutOfPolicy'],
    ['submit', {taxCode: 'vat'}, undefined],
    ['submit', {iouRequestType: 'distance-manual', comment: {customUnit: {customUnitRateID: 'gone'}}}, 'iou.error.invalidRate'],
    ['submit', perDiemAt(DAY.rate), undefined],
    ['submit', perDiemAt(DAY.rate + 1), 'iou.error.invalidRate'],
    ['submit', {...perDiemAt(DAY.rate + 1), linkedTrackedExpenseReportID: '3'}, undefined],
    ['submit', {...perDiemAt(DAY.rate, 'of another workspace'), linkedTrackedExpenseReportID: '3'}, 'iou.error.invalidRate'],
    ['submit', {iouRequestType: 'per-diem'}, 'iou.error.invalidSubrateLength'],
    ['submit', {iouRequestType: 'distance-manual', amount: 10 ** 14}, 'common.error.invalidAmount'],
    ['submit', {...perDiemAt(DAY.rate), amount: 10 ** 14}, 'common.error.invalidAmount'],
    ['split', shares(0, 12000), undefined],
    ['split', shares(1, 12000), 'iou.error.invalidSplit'],
    ['split', shares(12000, 0), 'iou.error.invalidSplitParticipants'],
])('confirming a %s, case %#', (iouType, change, fault) => {
    // The unit has the rate of `DAY` for Oslo and there is no unit for distances, so a drive with
    // the rate "gone" finds none.
    const customUnits = {1: {customUnitID: '1', name: 'Per Diem International', rates: {Oslo: {subRates: [DAY]}}}};
    const policy = {areTagsEnabled: true, customUnits, taxRates: {taxes: {vat: {value: '20%'}}}} as unknown as Policy;
    // The empty tag lists match no tag, which makes "Gone" a fault; drafts without a tag skip that
    // check.
    expect(findConfirmFault({...draft, ...change}, iouType, policy, {})).toBe(fault);
});

test('an invoice whose sender has gone needs another one', () => {
    // The person is there to receive the invoice, so the check for participants passes and the
    // absent policy is the first fault.
    const invoice = {...draft, participants: [person, {isSender: true, policyID: 'gone'}]};
    expect(findConfirmFault(invoice, 'invoice')).toBe('common.error.fieldRequired');
});

// Both rows show the workspace overruling the draft, which asks for true each time: a disabled
// billable field gives false, and a fixed reimbursable value comes before the user's.
test.each([
    [{defaultBillable: true, disabledFields: {defaultBillable: true}}, {billable: false}],
    [{defaultReimbursable: false, disabledFields: {reimbursable: true}}, {reimbursable: false}],
])('in a workspace with %j a draft is %j', (policy, expected) =>
    expect(completeDraft({...draft, billable: true, reimbursable: true}, policy as Policy)).toMatchObject(expected),
);

test('a new draft is to be paid back, and by no client, once the rules that had said otherwise are off', () => {
    // The draft has no choice of its own here, so both values come from these defaults. Switching
    // the rules off must undo the defaults as well as the fixed value.
    const defaults = {defaultReimbursable: false, defaultBillable: true, disabledFields: {reimbursable: true, defaultBillable: false}};
    expect(completeDraft(draft, defaults as Policy)).toMatchObject({reimbursable: false, billable: true});
    expect(completeDraft(draft, {...defaults, areRulesEnabled: false} as Policy)).toMatchObject({reimbursable: true, billable: false});
});

describe('the tax of a draft', () => {
    const policy = {
        outputCurrency: 'USD',
        tax: {trackingEnabled: true},
        taxRates: {defaultExternalID: 'vat', taxes: {vat: {name: 'VAT', value: '20%'}}},
    } as unknown as Policy;
    // The tax is contained in the amount: 12000 at 20% holds 12000 - 12000 / 1.2 = 2000. A typed 0
    // must survive, which is why `completeDraft` falls back on null or undefined only.
    test.each([
        ['follows the default rate', draft, policy, {taxCode: 'vat', taxAmount: 2000}],
        ['stays at a typed zero', {...draft, taxAmount: 0}, policy, {taxAmount: 0}],
        [
            'is dropped outside the workspace',
            {...draft, taxCode: 'vat', taxAmount: 5},
            undefined,
            {taxCode: undefined, taxAmount: undefined},
        ],
    ])('%s', (_, one, itsPolicy, expected) => expect(completeDraft(one, itsPolicy)).toMatchObject(expected));

    test('is as large a part of a new amount as before once its rate has been deleted', () => {
        const refund = {...draft, amount: -12000, taxCode: 'gone', taxAmount: -1000};
        // The deleted rate keeps its proportion, 1000 / 12000 of 6000 = 500, and the refund's
        // minus signs cancel out. The rate "vat" still exists, so it is worked out anew: 6000 -
        // 6000 / 1.2 = 1000.
        expect([getTaxOf(policy, refund, 'gone', 6000, 'USD'), getTaxOf(policy, refund, 'vat', 6000, 'USD')]).toEqual([500, 1000]);
    });

    test('a drive has the tax of its own amount, and without one that of its rate', () => {
        const rates = {car: {customUnitRateID: 'car', rate: 72, attributes: {taxClaimablePercentage: 0.5}}};
        const customUnits = {1: {customUnitID: '1', name: 'Distance', attributes: {unit: 'mi'}, rates}};
        const customUnit = {name: 'Distance', customUnitRateID: 'car', quantity: 10, distanceUnit: 'mi'} as const;
        const drive: Transaction = {...draft, comment: {type: 'customUnit', customUnit}};
        const taxOf = (amount: number) => getTaxOf({...policy, customUnits} as unknown as Policy, drive, 'vat', amount, 'USD');
        // Half of a drive is taxable. Of 360 that is 180, which holds 30 at 20%. With an amount of
        // 0 the rate steps in: 10 miles at 72 make 720, half is 360, and that holds 60.
        expect([360, 0].map(taxOf)).toEqual([30, 60]);
    });
});

test('a drive is made in the unit that its rate counts in by now', () => {
    const rates = {car: {customUnitRateID: 'car', rate: 70, currency: 'USD'}};
    const policy = {customUnits: {1: {customUnitID: '1', name: 'Distance', attributes: {unit: 'km'}, rates}}} as unknown as Policy;
    const customUnit = {name: 'Distance', customUnitRateID: 'car', quantity: 100, distanceUnit: 'mi'} as const;
    // 100 miles are 160.93 km, and at 70 cents each they cost 11265. Unit, quantity, amount and
    // merchant have to change together, or the price would not fit the distance shown.
    expect(completeDraft({...draft, comment: {type: 'customUnit', customUnit}}, policy)).toMatchObject({
        amount: 11265,
        merchant: '160.93 km @ $0.70 / km',
        comment: {customUnit: {quantity: 160.93, distanceUnit: 'km'}},
    });
});

test('until its first step ends, a drive counts in the rate that was chosen last in its workspace, while that is offered', async () => {
    // "old" is disabled, so it may be remembered as the last rate but must not be used again.
    const rates = {car: {rate: 70, currency: 'USD'}, van: {rate: 95, currency: 'USD'}, old: {rate: 50, currency: 'USD', enabled: false}};
    const policy = {id: '1', customUnits: {1: {customUnitID: '1', name: 'Distance', attributes: {unit: 'mi'}, rates}}} as unknown as Policy;
    const drive = {...draft, iouRequestType: 'distance-manual', comment: {customUnit: {quantity: 10, distanceUnit: 'mi'}}} as const;
    const amounts = [];
    for (const lastRateID of ['van', 'old']) {
        // The last rates are kept by workspace ID, so the key has to be the policy's own "1".
        await Lodex.merge(LODEXKEYS.NVP_LAST_SELECTED_DISTANCE_RATES, {1: lastRateID});
        amounts.push(completeDraft(drive, policy).amount);
    }
    // 10 miles at 95 for the van make 950. The remembered "old" is passed over for the car, at 70,
    // which makes 700.
    expect(amounts).toEqual([950, 700]);
});

test('a drive for a workspace is filed under what that has chosen for drives, unless the user has chosen', async () => {
    await Lodex.merge(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}1`, {Mileage: {name: 'Mileage', enabled: true}});
    const customUnits = {1: {customUnitID: '1', name: 'Distance', defaultCategory: 'Mileage', rates: {}}};
    const policy = {id: '1', customUnits} as unknown as Policy;
    const drive = {...draft, iouRequestType: 'distance-manual'} as const;
    // What is only tracked is recognised by its report, so the user's own chat has to be in the
    // store.
    await Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}own`, {chatType: 'selfDM'});
    const tracked = {...drive, participants: [{accountID: 0, reportID: 'own'}]};
    const drives = [drive, tracked, {...drive, category: 'Car'}, {...drive, participants: [person]}, draft];
    // In order: a drive for the workspace, one in the user's own chat, one with a chosen category,
    // one for a person, and an expense that is no drive. The last two get no category from the
    // distance unit.
    expect(drives.map((one) => completeDraft(one, policy).category)).toEqual(['Mileage', 'Mileage', 'Car', '', '']);
});

test('days in a currency without decimals count with the rate that shows', async () => {
    await Lodex.merge(LODEXKEYS.CURRENCY_LIST, {JPY: {symbol: '¥', decimals: 0}});
    const days = {name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, subRates: [{id: 'day', name: 'Day', rate: 1250, quantity: 2}]};
    const trip = {...draft, currency: 'JPY', comment: {type: 'customUnit', customUnit: days}} as const;
    // Yen show no decimals, so a rate of 1250 hundredths shows as 13, and two days make 2 * 1300 =
    // 2600 rather than 2500. Without a policy the currency is the draft's own.
    expect(completeDraft(trip, undefined).amount).toBe(2600);
});

test('a quantity is a whole number above zero', () => {
    // The results follow the order of the inputs: the four that are no whole number share one
    // fault, while 0 and -3 are whole but too small.
    expect(['', 'abc', '2.5', '2,5', '1 000', '0', '-3', '12'].map(getQuantityFault)).toEqual([
        'common.error.fieldRequired',
        ...Array<string>(4).fill('iou.error.invalidQuantity'),
        'iou.error.quantityGreaterThanZero',
        'iou.error.quantityGreaterThanZero',
        undefined,
    ]);
});

// From 14:00 to midnight is 10 hours, and the 5th to the 8th is three calendar days, less one for
// the last: 2 full days. A trip that ends at midnight has no full day and no hours on its last, so
// both parts are left out.
test.each([
    ['2026-01-05 08:00:00', '2026-01-05 15:30:00', [{firstDayText: 7.5}]],
    ['2026-01-05 14:00:00', '2026-01-08 09:30:00', [{firstDayText: 10}, {tripLengthText: 2}, {lastDayText: 9.5}]],
    ['2026-01-05 14:00:00', '2026-01-06 00:00:00', [{firstDayText: 10}]],
])('a trip from %s to %s', (start, end, parts) => {
    // Stands in for real sentences with the key, less its "iou." prefix, and the count, so the
    // test does not depend on wording.
    const translate = (key: string, values: object) => JSON.stringify({[key.slice(4)]: Reflect.get(values, 'count')});
    expect(describeTripTime({start, end}, translate as typeof translateLocal).map((part) => JSON.parse(part))).toEqual(parts);
});
