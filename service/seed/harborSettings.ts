/*
 * Builds the studio's own part of a workspace policy for a given workspace ID. That ID prefixes
 * the custom units and their rates, while the workspace account ID is fixed at the number the
 * company card feeds use as fundID. Small helpers turn rates and report fields into records keyed
 * by ID, and people are looked up by login when the settings are built. Approval follows those
 * logins: Zofia and Jonas submit to Tomas, who forwards to Ilse, and Amelie submits to Priya, who
 * forwards to Ngozi. Category names are repeated as plain strings in the expense rule, the
 * merchant groups and the per diem unit, so a renamed category has to be changed in each.
 */
import CONST from '@src/constants/CONST';
import type {CustomUnitRate, Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import {people} from './people';

const {POLICY} = CONST;
/**
 * Somebody missing from the people gives a fallback instead of an error. Two missing people would
 * then share one key in employeeList, and the later entry would replace the earlier.
 */
const login = (person: string) => people[person]?.login ?? '';

/**
 * The defaults stand before the spread, so a rate's own values win: the van names no currency and
 * gets USD, while the rate for Germany keeps EUR. Of two rates with the same ID only the last
 * remains.
 */
const rates = (...list: CustomUnitRate[]) =>
    Object.fromEntries(list.map((rate) => [rate.customUnitRateID, {enabled: true, currency: 'USD', ...rate}]));

function perDiem(customUnitRateID: string, name: string, currency: string, amounts: Record<string, number>): CustomUnitRate {
    // IDs count from 1 in the order the amounts are written, so "Full day" for Germany ends in
    // "-germany-1" and "Half day" in "-germany-2". Putting a new amount in front would move the
    // existing IDs on to other sub-rates; add new ones at the end.
    const subRates = Object.entries(amounts).map(([title, rate], position) => ({
        id: `${customUnitRateID}-${position + 1}`,
        name: title,
        rate,
    }));
    // The amounts are in the sub-rates alone. The rate itself stays 0, so whoever reads only that
    // sees no allowance.
    return {customUnitRateID, name, currency, rate: 0, subRates};
}

/**
 * The type has no default and must be passed; everything else in the last argument is optional.
 */
function field(fieldID: string, name: string, orderWeight: number, more: Pick<PolicyReportField, 'type'> & Partial<PolicyReportField>) {
    // What the caller passes comes last and replaces the defaults. A dropdown passes values and
    // disabledOptions as parallel lists, one flag for each value, so the two must grow together.
    const record = {
        fieldID,
        name,
        orderWeight,
        target: 'expense',
        deletable: false,
        defaultValue: '',
        values: [],
        disabledOptions: [],
        ...more,
    } satisfies PolicyReportField;
    // A single-entry object, so that callers can spread several fields into one list. Only the key
    // has the prefix: "field_id_COST_CENTER" is stored under "tallivo_field_id_COST_CENTER", while
    // the record keeps the bare ID.
    return {[`tallivo_${fieldID}`]: record};
}

/** How the studio has set its workspace up, beyond what every seeded workspace has. */
export const harborSettings = (id: string) =>
    ({
        type: POLICY.TYPE.CORPORATE,
        workspaceAccountID: 910001,
        automaticJoiningEnabled: true,

        approvalMode: POLICY.APPROVAL_MODE.ADVANCED,
        employeeList: {
            [login('zofia')]: {submitsTo: login('tomas')},
            [login('jonas')]: {submitsTo: login('tomas')},
            [login('tomas')]: {forwardsTo: login('ilse')},
            [login('amelie')]: {submitsTo: login('priya')},
            [login('priya')]: {forwardsTo: login('ngozi')},
        },
        autoReportingFrequency: POLICY.AUTO_REPORTING_FREQUENCIES.MONTHLY,
        autoReportingOffset: POLICY.AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH,
        harvesting: {enabled: true},
        reimbursementChoice: POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
        reimburser: login('ilse'),
        achAccount: {
            bankAccountID: 7001,
            accountNumber: 'XXXXXXXX4417',
            bankName: 'Alder Bank',
            addressName: 'Harbor & Pine',
            reimburser: login('ilse'),
            state: 'OPEN',
        },

        requiresCategory: true,
        areRulesEnabled: true,
        isAttendeeTrackingEnabled: true,
        maxExpenseAmountNoReceipt: POLICY.DEFAULT_MAX_AMOUNT_NO_RECEIPT,
        maxExpenseAmount: POLICY.DEFAULT_MAX_EXPENSE_AMOUNT,
        maxExpenseAge: POLICY.DEFAULT_MAX_EXPENSE_AGE,
        prohibitedExpenses: {gambling: true, tobacco: true},
        customRules: 'Take the train where it is under six hours. Name the client in the description of a meal.',
        defaultBillable: false,
        disabledFields: {defaultBillable: false, reimbursable: false},
        rules: {
            expenseRules: [
                {
                    id: '1',
                    applyWhen: [{condition: 'matches', field: 'category', value: 'Lodging'}],
                    tax: {field_id_TAX: {externalID: 'id_REDUCED'}},
                },
            ],
        },
        mccGroup: Object.fromEntries(
            Object.entries({
                airlines: 'Airfare',
                commuter: 'Ground transport',
                gas: 'Ground transport',
                goods: 'Office supplies',
                groceries: 'Team meals',
                hotel: 'Lodging',
                mail: 'Office supplies',
                meals: 'Client meals',
                rental: 'Equipment rental',
                services: 'Software',
                taxi: 'Ground transport',
                uncategorized: 'Office supplies',
                utilities: 'Software',
            }).map(([groupID, category]) => [groupID, {groupID, category}]),
        ),

        tax: {trackingEnabled: true},
        taxRates: {
            ...CONST.DEFAULT_TAX,
            name: 'VAT',
            taxes: {
                id_TAX_EXEMPT: {name: 'Tax exempt', value: '0%'},
                id_STANDARD: {name: 'Standard', value: '25%'},
                id_FOOD: {name: 'Food', value: '15%'},
                id_REDUCED: {name: 'Reduced', value: '12%'},
            },
        },

        arePerDiemRatesEnabled: true,
        customUnits: {
            [`${id}-distance`]: {
                customUnitID: `${id}-distance`,
                name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
                rates: rates({customUnitRateID: `${id}-van`, name: 'Van with trailer', rate: 95}),
            },
            [`${id}-perDiem`]: {
                customUnitID: `${id}-perDiem`,
                name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL,
                enabled: true,
                defaultCategory: 'Team meals',
                rates: rates(
                    perDiem(`${id}-germany`, 'Germany', 'EUR', {'Full day': 2800, 'Half day': 1400}),
                    perDiem(`${id}-poland`, 'Poland', 'PLN', {'Full day': 14500, 'Half day': 7250}),
                    perDiem(`${id}-usa`, 'United States', 'USD', {Breakfast: 1600, Lunch: 1900, Dinner: 2800}),
                ),
            },
        },

        areReportFieldsEnabled: true,
        fieldList: {
            ...field('field_id_COST_CENTER', 'Cost center', 2, {
                type: 'dropdown',
                values: ['Brand', 'Space', 'Studio'],
                disabledOptions: [false, false, false],
                defaultValue: 'Studio',
            }),
            ...field('field_id_PURCHASE_ORDER', 'Purchase order', 3, {type: 'text', defaultValue: 'None'}),
        },

        areInvoicesEnabled: true,
        invoice: {companyName: 'Harbor & Pine', companyWebsite: 'https://harborandpine.studio'},
        areTallivoCardsEnabled: true,
        areCompanyCardsEnabled: true,
        areConnectionsEnabled: true,
        receiptPartners: {enabled: true},
    }) satisfies Partial<Policy>;
