// @vitest-environment node
import {assert, beforeAll, describe, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import SCREENS from '@src/constants/SCREENS';
import {openApp, reconnectApp} from '@src/libs/actions/platform/App';
import {getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {startDerivedValues} from '@src/libs/store/DerivedValues';
import {
    getCashExpenseReimbursableMode,
    getCorrectedAutoReportingFrequency,
    getDistanceRateCustomUnit,
    getPolicy,
} from '@src/libs/workspaces/PolicyUtils';
import {getPagesWithErrors} from '@src/libs/workspaces/getPagesWithErrors';
import type {CustomUnitRate, Policy} from '@src/types/lodex/workspaces/Policy';
import * as actions from '.';
import {policyOf} from '../../../../service/books';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import type {WholeAction} from '../../../../tests/wholeAction';

/**
 * The workspace on which the actions below run. The IDs of its distance unit and of one rate are
 * built from it and have to match what the test service holds, since this code doesn't create
 * them.
 */
const ID = '7A10C0FFEE0D1E01';
const UNIT = `${ID}-distance`;
const VAN = `${ID}-van`;
/**
 * Spread into the calls on report fields. The field list of the workspace uses the same ID with
 * `tallivo_` in front as its key.
 */
const COST_CENTER = {policyID: ID, reportFieldID: 'field_id_COST_CENTER'};
const NO_LIMIT = CONST.DISABLED_MAX_EXPENSE_VALUE;

// One client and one service serve the whole run, so what a row changes is still there for the
// rows after it. Moving or removing a row can break later ones.
beforeAll(async () => {
    const {stop} = await startSignedInClient();
    startDerivedValues();
    // Vitest calls a function that `beforeAll` returns once the tests are done, so this is the
    // teardown.
    return stop;
});

/** An action, and what the workspace holds once it shows. */
const row = (name: string, run: () => unknown, fields: object, more: Partial<WholeAction> = {}): WholeAction => ({
    name,
    run,
    // The workspace is read when the check runs, not when the row is built. `toMatchObject`
    // compares just the listed fields, but an array in them has to match in full, length included.
    shows: () => expect(getPolicy(ID)).toMatchObject(fields),
    ...more,
});
/**
 * Passed as it is by rows that need no other option, and spread into a larger object by rows that
 * also have `prepare` or `accepted`.
 */
const silent = {isSilent: true};

describe('profile', () => {
    const address = {addressStreet: 'Bryggen 7\nLoft', city: 'Bergen', state: '', zipCode: '5003', country: 'NO'};
    // The new name is sent with the currency USD, and the currency row further down sends the same
    // name with EUR. The description is typed in markdown and expected as HTML.
    testWholeActions([
        row(
            'a new name',
            () => actions.updateGeneralSettings(ID, 'Pine', 'USD'),
            {name: 'Pine'},
            {dismiss: () => actions.clearPolicyErrorField(ID, 'name')},
        ),
        row('a description', () => actions.updateWorkspaceDescription(ID, '*Bold*'), {description: '<strong>Bold</strong>'}),
        {
            name: 'a picture',
            // The stored address of the picture comes from the service, so this row checks it
            // after acceptance and states no value for the time before.
            run: () => actions.updateWorkspaceAvatar(ID, {uri: 'blob:logo', name: 'logo.png', file: new File(['png'], 'logo.png')}),
            accepted: () => expect(getPolicy(ID)?.avatarURL).toMatch(/^\/files\//),
        },
        row('no picture', () => actions.deleteWorkspaceAvatar(ID), {avatarURL: ''}),
        row('an address', () => actions.updateAddress(ID, address), {address}),
        row('the name on invoices', () => actions.updateInvoiceCompanyName(ID, 'Pine AS'), {invoice: {companyName: 'Pine AS'}}, silent),
        row(
            'the website on invoices',
            () => actions.updateInvoiceCompanyWebsite(ID, 'https://pine.example'),
            {invoice: {companyWebsite: 'https://pine.example'}},
            silent,
        ),
    ]);
});

// The rows build on each other. The limit of '12.345' raises a violation that the next row, with a
// limit of 0, has to remove again, and the numbers of automatic approval are changed after the
// switch has filled them in. Switching the rules off comes near the end because it resets what
// earlier rows have set.
describe('rules', () => {
    // Gives the names of the violations on one expense as the store has them at that moment, or
    // undefined if none are cached. It shows whether a changed limit reaches expenses that exist
    // already.
    const officeMove = () => Lodex.getCached('transactionViolations_420000000000000202')?.map(({name}) => name);
    // Empty text is tried for two kinds of amount with different results: for the receipt limit it
    // means no limit, for automatic approval it means 0. A limit of '50' becomes 5000, and an
    // audit rate of '7' becomes 0.07.
    testWholeActions([
        row('no receipts at all', () => actions.setPolicyMaxExpenseAmountNoReceipt(ID, ''), {maxExpenseAmountNoReceipt: NO_LIMIT}),
        row(
            'a largest amount',
            () => actions.setPolicyMaxExpenseAmount(ID, '12.345'),
            {maxExpenseAmount: 1235},
            {accepted: () => expect(officeMove()).toContain('overLimit')},
        ),
        row(
            'a largest amount of 0, which is none',
            () => actions.setPolicyMaxExpenseAmount(ID, '0'),
            {maxExpenseAmount: 0},
            {accepted: () => expect(officeMove()).not.toContain('overLimit')},
        ),
        row('a largest age', () => actions.setPolicyMaxExpenseAge(ID, '30'), {maxExpenseAge: 30}),
        row(
            'a first ban',
            () => actions.setPolicyProhibitedExpense(ID, 'alcohol'),
            {prohibitedExpenses: {alcohol: true, tobacco: true}},
            {dismiss: () => actions.clearPolicyErrorField(ID, 'prohibitedExpenses')},
        ),
        row('rules in words', () => actions.updateCustomRules(ID, 'No _yachts_'), {customRules: 'No <em>yachts</em>'}),
        row('no billable expenses', () => actions.disableWorkspaceBillableExpenses(ID), {disabledFields: {defaultBillable: true}}, silent),
        row('billable by default', () => actions.setPolicyBillableMode(ID, true), {
            defaultBillable: true,
            disabledFields: {defaultBillable: false},
        }),
        {
            name: 'never paying cash back',
            // The workspace doesn't store this mode as one value. It is spread over a default and
            // a lock, so the check goes through the helper that puts them together again.
            run: () => actions.setPolicyReimbursableMode(ID, 'alwaysNonReimbursable'),
            shows: () => expect(getCashExpenseReimbursableMode(getPolicy(ID))).toBe('alwaysNonReimbursable'),
        },
        row('attendees', () => actions.setPolicyAttendeeTrackingEnabled(ID, true), {isAttendeeTrackingEnabled: true}),
        row('eReceipts', () => actions.setWorkspaceEReceiptsEnabled(ID, true), {eReceipts: true}),
        row('an enforced title', () => actions.setPolicyPreventMemberCreatedTitle(ID, true), {fieldList: {text_title: {deletable: false}}}),
        row('a title', () => actions.setPolicyDefaultReportTitle(ID, 'Report {report:id}'), {
            fieldList: {text_title: {defaultValue: 'Report {report:id}'}},
        }),
        row('no self-approval', () => actions.setPolicyPreventSelfApproval(ID, true), {preventSelfApproval: true}),
        row(
            'automatic approval',
            () => actions.enableAutoApprovalOptions(ID, true),
            {autoApproval: {limit: 10000, auditRate: 0.05}},
            silent,
        ),
        row('its limit', () => actions.setPolicyAutomaticApprovalLimit(ID, ''), {autoApproval: {limit: 0}}),
        row('its audit rate', () => actions.setPolicyAutomaticApprovalRate(ID, '7'), {autoApproval: {auditRate: 0.07}}),
        row('automatic payment', () => actions.enablePolicyAutoReimbursementLimit(ID, true), {autoReimbursement: {limit: 10000}}, silent),
        row('the limit of automatic payment', () => actions.setPolicyAutoReimbursementLimit(ID, '50'), {autoReimbursement: {limit: 5000}}),
        row(
            'a spend category',
            () => actions.setWorkspaceDefaultSpendCategory(ID, 'gas', 'Mileage'),
            {mccGroup: {gas: {category: 'Mileage'}}},
            silent,
        ),
        row(
            'rules off',
            () => actions.enablePolicyRules(ID, false),
            {maxExpenseAmount: NO_LIMIT, preventSelfApproval: false, shouldShowAutoApprovalOptions: false},
            {...silent, accepted: () => expect(officeMove()).not.toContain('overLimit')},
        ),
        row(
            'rules on',
            () => actions.enablePolicyRules(ID, true),
            {areRulesEnabled: true, eReceipts: true},
            {prepare: () => actions.setWorkspaceEReceiptsEnabled(ID, false)},
        ),
    ]);
});

/**
 * Reads the unit anew on each call, because the rows keep changing it. The assertion stops a test
 * with a clear failure when the unit is missing, and narrows the type for the callers.
 */
function unit() {
    const found = getDistanceRateCustomUnit(getPolicy(ID));
    assert(found);
    return found;
}

// A rate, a unit and several taxes are carried from row to row. The tax put on the van rate is
// still there when its reclaimable part is set, the code 'id_FOOD' becomes 'F15' wherever it was
// used, and deleting that tax then has to clear it from the rate and move the foreign default to
// 'id_STANDARD'.
describe('distance rates and taxes', () => {
    // Gives a list with one rate, as the actions take it: the current rate with the change on top.
    // The spread is shallow, so a change with `attributes` replaces them all in the argument. That
    // the tax code nevertheless survives a new reclaimable part shows that the action merges
    // attributes.
    const van = (change: Partial<CustomUnitRate>) => [{...unit().rates[VAN], customUnitRateID: VAN, ...change}];
    const withVan = (fields: object) => ({customUnits: {[UNIT]: {rates: {[VAN]: fields}}}});
    const withTax = (code: string, fields: object) => ({taxRates: {taxes: {[code]: fields}}});
    // Switching distance rates off and on again must bring back what the switch disabled and
    // nothing more. The bike rate was enabled before and returns to true, while the van rate had
    // been disabled by its own row and stays false.
    testWholeActions([
        row(
            'a new rate',
            () =>
                actions.createPolicyDistanceRate(ID, UNIT, {
                    customUnitRateID: 'BIKE',
                    name: 'Bike',
                    rate: 12.5,
                    currency: 'USD',
                    enabled: true,
                }),
            {customUnits: {[UNIT]: {rates: {BIKE: {rate: 12.5}}}}},
            {dismiss: () => actions.clearDistanceRateError(ID, UNIT, 'BIKE')},
        ),
        row('its value', () => actions.updatePolicyDistanceRateValue(ID, unit(), van({rate: 99})), withVan({rate: 99}), {
            dismiss: () => actions.clearPolicyDistanceRateErrorFields(ID, UNIT, VAN, ['rate']),
        }),
        row('its name', () => actions.updatePolicyDistanceRateName(ID, unit(), van({name: 'Van'})), withVan({name: 'Van'})),
        row(
            'its tax',
            () => actions.updateDistanceTaxRate(ID, unit(), van({attributes: {taxRateExternalID: 'id_FOOD'}})),
            withVan({attributes: {taxRateExternalID: 'id_FOOD'}}),
        ),
        row(
            'its reclaimable part',
            () => actions.updateDistanceTaxClaimableValue(ID, unit(), van({attributes: {taxClaimablePercentage: 0.5}})),
            withVan({attributes: {taxClaimablePercentage: 0.5, taxRateExternalID: 'id_FOOD'}}),
        ),
        row('disabling it', () => actions.setPolicyDistanceRatesEnabled(ID, unit(), van({enabled: false})), withVan({enabled: false})),
        row(
            'kilometres',
            () => actions.setPolicyDistanceRatesUnit(ID, unit(), 'km'),
            {customUnits: {[UNIT]: {attributes: {unit: 'km'}}}},
            {dismiss: () => actions.clearPolicyDistanceRatesErrorFields(ID, UNIT, ['attributes'])},
        ),
        row('tax on distance', () => actions.enableDistanceRequestTax(ID, 'Distance', UNIT, {taxEnabled: true}), {
            customUnits: {[UNIT]: {attributes: {taxEnabled: true, unit: 'km'}}},
        }),
        row('the category of distance', () => actions.setPolicyCustomUnitDefaultCategory(ID, UNIT, 'Airfare'), {
            customUnits: {[UNIT]: {defaultCategory: 'Airfare'}},
        }),
        row(
            'distance rates off',
            () => actions.enablePolicyDistanceRates(ID, false),
            {customUnits: {[UNIT]: {rates: {BIKE: {enabled: false}}}}},
            silent,
        ),
        row(
            'distance rates on',
            () => actions.enablePolicyDistanceRates(ID, true),
            {areDistanceRatesEnabled: true},
            {...silent, accepted: () => expect([unit().rates.BIKE?.enabled, unit().rates[VAN]?.enabled]).toEqual([true, false])},
        ),
        {
            name: 'deleting a rate that expenses use',
            // The violation on an expense that uses the rate has to show from the optimistic
            // change, before the service answers.
            run: () => actions.deletePolicyDistanceRates(ID, UNIT, [`${ID}-rate`]),
            shows: () =>
                expect(Lodex.getCached('transactionViolations_420000000000000301')).toMatchObject([{name: 'customUnitOutOfPolicy'}]),
            // `Object.keys` keeps the order of insertion, so this also expects the van rate before
            // the bike rate, which the first row added.
            accepted: () => expect(Object.keys(unit().rates)).toEqual([VAN, 'BIKE']),
        },

        row(
            'a new tax',
            () => actions.createPolicyTax(ID, {name: 'City', value: '2.5%', code: 'id_CITY'}),
            withTax('id_CITY', {value: '2.5%'}),
            {dismiss: () => actions.clearTaxRateError(ID, 'id_CITY')},
        ),
        row('its percentage', () => actions.updatePolicyTaxValue(ID, 'id_CITY', 3), withTax('id_CITY', {value: '3%'}), {
            dismiss: () => actions.clearTaxRateFieldError(ID, 'id_CITY', 'value'),
        }),
        row('renaming it', () => actions.renamePolicyTax(ID, 'id_CITY', 'Town'), withTax('id_CITY', {name: 'Town'})),
        row('disabling a tax', () => actions.setPolicyTaxesEnabled(ID, ['id_CITY'], false), withTax('id_CITY', {isDisabled: true})),
        row('what tax is called', () => actions.setPolicyCustomTaxName(ID, 'MVA'), {taxRates: {name: 'MVA'}}),
        row('the default tax', () => actions.setWorkspaceCurrencyDefault(ID, 'id_STANDARD'), {
            taxRates: {defaultExternalID: 'id_STANDARD'},
        }),
        row('the foreign default', () => actions.setForeignCurrencyDefault(ID, 'id_FOOD'), {taxRates: {foreignTaxDefault: 'id_FOOD'}}),
        row('a new code', () => actions.setPolicyTaxCode(ID, 'id_FOOD', 'F15'), {
            taxRates: {foreignTaxDefault: 'F15', taxes: {F15: {name: 'Food'}}},
            ...withVan({attributes: {taxRateExternalID: 'F15'}}),
        }),
        row(
            'deleting the foreign default',
            () => actions.deletePolicyTaxes(ID, ['F15']),
            {taxRates: {foreignTaxDefault: 'id_STANDARD'}},
            {accepted: () => expect(unit().rates[VAN]?.attributes).toEqual({})},
        ),
        row(
            'another currency',
            () => actions.updateGeneralSettings(ID, 'Pine', 'EUR'),
            {
                outputCurrency: 'EUR',
                maxExpenseAmount: 184_000,
                autoApproval: {limit: 9200},
                employeeList: {[loginOf('tomas')]: {approvalLimit: 46_000}},
                invoice: {bankAccount: {stripeConnectAccountBalance: 27_600}},
                ...withVan({currency: 'EUR', rate: 91}),
            },
            {
                // Puts round amounts on the service, so that the expected numbers are easy to
                // follow. They all shrink by the factor 0.92: 200,000 becomes 184,000, 10,000
                // becomes 9200, 50,000 becomes 46,000 and 30,000 becomes 27,600. The van rate of
                // 99 gives 91.08 and is rounded to 91.
                prepare: () => {
                    const employeeList = {[loginOf('tomas')]: {approvalLimit: 50_000}};
                    const limits = {maxExpenseAmount: 200_000, autoApproval: {limit: 10_000}, employeeList};
                    const invoice = {bankAccount: {stripeConnectAccountBalance: 30_000}};
                    getService().world.change((change) => change.merge(`policy_${ID}`, {achAccount: null, invoice, ...limits}));
                },
            },
        ),
    ]);
});

/**
 * Has to be called while the rate is in the store, because it copies the current one and turns
 * just `enabled` off.
 */
const switchOff = (rateID: string) => ({...unit().rates[rateID], customUnitRateID: rateID, enabled: false});

// The changes run offline on rates and taxes that the service loses before the client is back. The
// last two rows use 'id_PAPER', a code that somebody else takes in the meantime, so they also
// cover two taxes that meet under one code.
test.each([
    ['distance rates', () => actions.setPolicyDistanceRatesEnabled(ID, unit(), ['BUS', 'TRAM'].map(switchOff))],
    ['taxes', () => actions.setPolicyTaxesEnabled(ID, ['id_BOOKS', 'id_BREAD'], false)],
    ['the code of a tax', () => actions.setPolicyTaxCode(ID, 'id_BOOKS', 'id_PRINT')],
    ['the code of a tax alike', () => actions.setPolicyTaxCode(ID, 'id_BOOKS', 'id_PAPER')],
    ['a new tax alike', () => actions.createPolicyTax(ID, {name: 'Paper', value: '5%', code: 'id_PAPER'})],
])('a change of %s that somebody else has replaced meanwhile leaves nothing behind', async (_name, change) => {
    const {world} = getService();
    // Reduces a workspace to the sorted IDs of its rates and taxes. The comparison is about which
    // entries exist, and neither their order nor their fields matter. A missing record counts as
    // empty.
    const read = (policy: Pick<Policy, 'customUnits' | 'taxRates'> | undefined) =>
        [policy?.customUnits?.[UNIT]?.rates, policy?.taxRates?.taxes].map((entries = {}) => Object.keys(entries).toSorted());
    const put = (rates: object, taxes: object) =>
        world.change((write) => write.merge(`policy_${ID}`, {customUnits: {[UNIT]: {rates}}, taxRates: {taxes}}));
    const rate = {name: 'Bus', rate: 50, currency: 'USD', enabled: true};
    // Sets the same start for each row of the table, since the previous one removed these entries
    // and left 'id_PAPER' behind. Merging null takes that tax away.
    put({BUS: rate, TRAM: rate}, {id_BOOKS: {name: 'Books', value: '5%'}, id_BREAD: {name: 'Bread', value: '5%'}, id_PAPER: null});
    // Loads the entries into the client while it is online. Without them in the store the offline
    // change would have nothing to work on.
    await openApp();
    await untilAnswered();
    // A client that starts offline asks for news before it sends what is changed there.
    await setIsOffline(true);
    reconnectApp();
    change();
    // Happens on the service while the client is offline and its change is still waiting. The
    // rates and taxes that the change names are gone when it arrives.
    put({BUS: null, TRAM: null}, {id_BOOKS: null, id_BREAD: null, id_PAPER: {name: 'Books', value: '5%'}});
    await setIsOffline(false);
    await untilAnswered();
    // Dismissing the error must not take the tax of somebody else with it: the service still holds
    // 'id_PAPER', so the comparison below expects it in the client too.
    actions.clearTaxRateError(ID, 'id_PAPER');
    await untilShown();
    expect(read(getPolicy(ID))).toEqual(read(policyOf(world, ID)));
});

describe('report fields', () => {
    const withCostCenter = (fields: object) => ({fieldList: {tallivo_field_id_COST_CENTER: fields}});
    // Indexes refer to the list as it stands at that row. With Brand, Space, Studio and Web, index
    // 2 disables Studio, which was the default, so the default becomes empty. Removing 1 and 3
    // then takes out Space and Web, and the flags shrink along with the values to false and true.
    // The type of the new field follows its first value: a known formula makes it 'formula', while
    // '{abc}' turns it back into 'text'.
    testWholeActions([
        row(
            'a new field',
            () => actions.createReportField({policyID: ID, name: 'Job no', type: 'text', initialValue: 'J{REPORT:id}'}),
            {fieldList: {tallivo_field_id_JOB_NO: {type: 'formula', orderWeight: 4}}},
            {
                // The new field has to reach a report that exists already, not just the workspace.
                accepted: () => expect(getReport('4200000000000002')?.fieldList).toHaveProperty('tallivo_field_id_JOB_NO'),
            },
        ),
        row(
            'a plain first value',
            () => actions.updateReportFieldInitialValue({policyID: ID, reportFieldID: 'field_id_JOB_NO', newInitialValue: '{abc}'}),
            {fieldList: {tallivo_field_id_JOB_NO: {type: 'text'}}},
        ),
        row(
            'another choice',
            () => actions.addReportFieldListValue({...COST_CENTER, valueName: 'Web'}),
            withCostCenter({values: ['Brand', 'Space', 'Studio', 'Web']}),
        ),
        row(
            'disabling the default choice',
            () => actions.updateReportFieldListValueEnabled({...COST_CENTER, valueIndexes: [2], enabled: false}),
            withCostCenter({defaultValue: '', disabledOptions: [false, false, true, false]}),
        ),
        row(
            'removing choices',
            () => actions.removeReportFieldListValue({...COST_CENTER, valueIndexes: [1, 3]}),
            withCostCenter({values: ['Brand', 'Studio'], disabledOptions: [false, true]}),
        ),
        {
            name: 'deleting a field',
            run: () => actions.deleteReportFields({policyID: ID, reportFieldsToUpdate: ['tallivo_field_id_JOB_NO']}),
            // Counts what is left instead of naming it, so a row that adds or removes a field
            // above changes this number.
            accepted: () => expect(Object.keys(getPolicy(ID)?.fieldList ?? {})).toHaveLength(3),
        },
    ]);

    // Speaks to the service as another admin, past the actions and the store of the client under
    // test. The check on the answer makes a refused setup fail here and not as a puzzling mismatch
    // later.
    const send = async (command: string, field: object) => {
        const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
        expect(await tomas.send(command, {policyID: ID, reportFields: JSON.stringify([field])})).toMatchObject({jsonCode: 200});
    };
    // Takes the disabled choices by name and turns them into flags in the order of the values. For
    // Space, Studio and Web with Studio disabled that gives false, true, false.
    const costCenter = (defaultValue: string, values: string[], disabled: string[] = []) => ({
        fieldID: COST_CENTER.reportFieldID,
        type: 'dropdown',
        defaultValue,
        values,
        disabledOptions: values.map((value) => disabled.includes(value)),
    });

    // The expected values hold both changes. Offline, indexes 0 and 1 mean Brand and Space.
    // Meanwhile the list becomes Space, Studio and Web, where the same indexes would hit Space and
    // Studio. The result has to be Studio and Web, so the choice counts and not its position.
    // Disabling Brand and Studio likewise leaves just Studio disabled, and Brand doesn't come
    // back.
    test.each([
        [
            'added',
            () => actions.addReportFieldListValue({...COST_CENTER, valueName: 'Print'}),
            ['Web', ['Space', 'Studio', 'Web', 'Print']],
        ],
        ['removed', () => actions.removeReportFieldListValue({...COST_CENTER, valueIndexes: [0, 1]}), ['Web', ['Studio', 'Web']]],
        [
            'disabled',
            () => actions.updateReportFieldListValueEnabled({...COST_CENTER, valueIndexes: [0, 2], enabled: false}),
            ['Web', ['Space', 'Studio', 'Web'], ['Studio']],
        ],
        [
            'made the first one',
            () => actions.updateReportFieldInitialValue({...COST_CENTER, newInitialValue: 'Studio'}),
            ['Studio', ['Space', 'Studio', 'Web']],
        ],
    ] as const)('a choice %s offline leaves what another admin has changed meanwhile', async (_change, run, [first, values, disabled]) => {
        // Gives each row the same list to start from, and the client fetches it before it goes
        // offline. The indexes in the table count on this order.
        await send('RemovePolicyReportFieldOption', costCenter('Space', ['Brand', 'Space', 'Studio']));
        reconnectApp();
        await untilAnswered();
        await setIsOffline(true);
        run();
        await untilShown();
        // Sent after the offline change shows, so the service already has the other list when that
        // change reaches it.
        await send('RemovePolicyReportFieldOption', costCenter('Web', ['Space', 'Studio', 'Web']));
        await setIsOffline(false);
        await untilAnswered();
        // The table is `as const`, so its arrays are readonly and are copied for the helper. Rows
        // without a third entry expect no disabled choice.
        expect(getPolicy(ID)).toMatchObject(withCostCenter(costCenter(first, [...values], [...(disabled ?? [])])));
    });

    test('a field that is changed offline and removed by somebody else meanwhile goes, and leaves its error', async () => {
        const {world} = getService();
        const key = `tallivo_${COST_CENTER.reportFieldID}`;
        const put = (field: unknown) => world.change((change) => change.merge(`policy_${ID}`, {fieldList: {[key]: field}}));
        // Kept so that the field can be put back at the end. The next test expects it among the
        // names.
        const field = policyOf(world, ID)?.fieldList?.[key];
        // A client that starts offline asks for news before it sends what is changed there.
        await setIsOffline(true);
        reconnectApp();
        actions.addReportFieldListValue({...COST_CENTER, valueName: 'Yard'});
        await untilShown();
        put(null);
        await setIsOffline(false);
        await untilAnswered();
        const policy = getPolicy(ID) ?? assert.fail();
        // The field itself is gone, so its error can't stand on it and is looked for on the
        // workspace under the same key.
        expect([policy.fieldList?.[key], policy.errorFields?.[key]]).toEqual([undefined, expect.any(Object)]);
        expect(getPagesWithErrors({policy})).toContain(SCREENS.WORKSPACE.REPORTS);
        // Restores the field on the service alone. The client learns of it with its next news.
        put(field);
    });

    test('fields deleted offline leave one that another admin has added meanwhile, unless an older client lists what remains', async () => {
        // Reads from the service and not from the client, because the question is what the
        // deletion did to the shared workspace.
        const names = () => Object.values(getService().world.shared(`policy_${ID}`).fieldList ?? {}).map(({name}) => name);
        await setIsOffline(true);
        // Deletes one field while the client doesn't know that another is about to be added. The
        // field added by the other admin has to survive when this request arrives.
        actions.deleteReportFields({policyID: ID, reportFieldsToUpdate: ['tallivo_field_id_PURCHASE_ORDER']});
        await untilShown();
        await send('CreatePolicyReportField', {fieldID: 'field_id_BOAT', name: 'Boat', type: 'text'});
        await setIsOffline(false);
        await untilAnswered();
        expect(names()).toEqual(['title', 'Cost center', 'Boat']);
        // Here the request names the field that is to remain, not the one to delete. Boat isn't
        // listed and goes, while the title stays although it isn't listed either.
        await send('DeletePolicyReportField', {fieldID: COST_CENTER.reportFieldID});
        expect(names()).toEqual(['title', 'Cost center']);
    });
});

describe('the ride service', () => {
    const withUber = (uber: object) => ({receiptPartners: {uber}});
    // Connects the ride service directly on the service, with `enabled` and nothing else, so the
    // settings that the rows change aren't filled in by this step. It runs as preparation of the
    // first row, and the later rows rely on it.
    const connect = () => getService().world.change((change) => change.merge(`policy_${ID}`, withUber({enabled: true})));
    testWholeActions([
        row('inviting automatically', () => actions.togglePolicyUberAutoInvite(ID, true), withUber({autoInvite: true}), {
            ...silent,
            prepare: connect,
        }),
        row('removing automatically', () => actions.togglePolicyUberAutoRemove(ID, true), withUber({autoRemove: true}), silent),
        row(
            'a first billing account',
            () => actions.changePolicyUberBillingAccount(ID, loginOf('tomas')),
            withUber({centralBillingAccountEmail: loginOf('tomas')}),
            silent,
        ),
        row(
            'an invitation',
            () => actions.inviteWorkspaceEmployeesToUber(ID, [loginOf('zofia')]),
            withUber({employees: {[loginOf('zofia')]: {status: 'INVITED'}}}),
        ),
        {
            name: 'disconnecting',
            run: () => actions.removePolicyReceiptPartnersConnection(ID, 'uber'),
            // Compares the whole record, so the entry of the ride service has to be gone, with the
            // settings and the invitation from the rows above. The switch for receipt partners in
            // general stays on.
            accepted: () => expect(getPolicy(ID)?.receiptPartners).toEqual({enabled: true}),
        },
    ]);
});

describe('workflows and switches', () => {
    /** Cards that are out keep their switches, and the approvals that their limits need, in place. */
    const endCards = () =>
        getService().world.change((change) => {
            // Setting null removes the record. This has to happen before workflows are switched
            // off, and the card switches further down profit from it as well.
            change.set('cards_910001_Tallivo Card', null);
            change.set('sharedNVP_private_domain_member_910001', null);
        });
    // Shared by the payment row, which adds the choice to it. The row after that names another
    // payer and expects the bank account to follow.
    const payFrom = {policyID: ID, reimburserEmail: loginOf('tomas'), bankAccountID: 7001};
    // Submitting by hand has no stored value of its own: it is 'immediate' with harvesting off,
    // and the helper reads that pair as 'manual'. Choosing monthly therefore has to turn
    // harvesting on again. The payment row first sets the currency back to USD, because the suite
    // on rates and taxes has left the workspace in EUR. Switching workflows off comes after the
    // rows that need them, since it resets approval, submission and payment together.
    testWholeActions([
        row(
            'submitting by hand',
            () => actions.setWorkspaceAutoReportingFrequency(ID, 'manual'),
            {autoReportingFrequency: 'immediate', harvesting: {enabled: false}},
            {accepted: () => expect(getCorrectedAutoReportingFrequency(getPolicy(ID))).toBe('manual')},
        ),
        row('submitting monthly again', () => actions.setWorkspaceAutoReportingFrequency(ID, 'monthly'), {harvesting: {enabled: true}}),
        row('the day of the month', () => actions.setWorkspaceAutoReportingMonthlyOffset(ID, 15), {autoReportingOffset: 15}),
        row('no schedule', () => actions.setWorkspaceAutoHarvesting(ID, false), {autoReporting: false}),
        row(
            'paying elsewhere',
            () => actions.setWorkspaceReimbursement({...payFrom, reimbursementChoice: 'reimburseManual'}),
            {
                reimbursementChoice: 'reimburseManual',
                achAccount: {bankAccountID: 7001, accountNumber: 'XXXXXXXX4417', bankName: 'Alder Bank'},
            },
            {prepare: () => getService().world.change((change) => change.merge(`policy_${ID}`, {outputCurrency: 'USD'}))},
        ),
        row('another payer', () => actions.setWorkspacePayer(ID, loginOf('ilse')), {
            reimburser: loginOf('ilse'),
            achAccount: {reimburser: loginOf('ilse')},
        }),
        row('one approver', () => actions.setWorkspaceApprovalMode(ID, loginOf('ilse'), 'BASIC'), {
            employeeList: {[loginOf('zofia')]: {submitsTo: loginOf('ilse')}},
        }),
        row(
            'workflows off',
            () => actions.enablePolicyWorkflows(ID, false),
            {approvalMode: 'OPTIONAL', autoReportingFrequency: 'instant', reimbursementChoice: 'reimburseNo'},
            {...silent, prepare: endCards},
        ),
        row('taxes off', () => actions.enablePolicyTaxes(ID, false), {tax: {trackingEnabled: false}}, silent),
        row('accounting off', () => actions.enablePolicyConnections(ID, false), {areConnectionsEnabled: false}, silent),
        row('company cards off', () => actions.enableCompanyCards(ID, false), {areCompanyCardsEnabled: false}, silent),
        row('the own card off', () => actions.enableTallivoCard(ID, false), {areTallivoCardsEnabled: false}, silent),
        row('invoices off', () => actions.enablePolicyInvoicing(ID, false), {areInvoicesEnabled: false}, silent),
        row('report fields off', () => actions.enablePolicyReportFields(ID, false), {areReportFieldsEnabled: false}, silent),
        row('receipt partners off', () => actions.enablePolicyReceiptPartners(ID, false), {receiptPartners: {enabled: false}}, silent),
    ]);
});
