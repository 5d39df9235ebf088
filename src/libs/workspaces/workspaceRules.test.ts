/*
 * Pins down the rules of the workspace helpers with small examples, from amounts, rates and taxes
 * to tags, domains and approvals. `policy` builds a team workspace on which a test overrides only
 * what matters to it, and `named` builds enabled entries keyed by their names. English has to be
 * loaded first, since some tests expect English text word for word.
 */
import {beforeAll, describe, expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import {IntlStore} from '@src/languages/IntlStore';
import {translateLocal as translate} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import {formatDefaultTaxRateText, formatRequireReceiptsOverText} from './CategoryUtils';
import {choosePolicyForMovingExpenses} from './choosePolicyForMovingExpenses';
import {getOptimisticRateName, validateRateValue, validateTaxClaimableValue} from './DistanceRateUtils';
import {
    getAdminsPrivateEmailDomains,
    getCustomersOrJobsLabelNetSuite,
    getMostFrequentEmailDomain,
    getUnitRateValue,
    hasActiveChatEnabledPolicies,
} from './PolicyUtils';
import {getTagListSections, getTagVisibility, replaceTagLevel} from './TagOptionListUtils';
import {getNextTaxCode, validateTaxName, validateTaxValue} from './TaxUtils';
import {convertApprovalWorkflowToPolicyEmployees, describeMembers, getModeOfNewApprovals} from './WorkflowUtils';
import {isReportFieldNameTaken, validateReportFieldListValueName} from './WorkspaceReportFieldUtils';

const policy = (fields: Partial<Policy>): Policy => ({
    id: 'A',
    name: 'A',
    type: 'team',
    role: 'admin',
    owner: 'o@pine.no',
    outputCurrency: 'USD',
    ...fields,
});
const inEnglish = (digit: string) => digit;
/**
 * Only the decimal point changes, which is enough to tell a localized number from a plain one.
 */
const inGerman = (digit: string) => digit.replace('.', ',');
/**
 * The rate ID lets the same entries serve as distance rates and as tags.
 */
const named = (...names: string[]) => Object.fromEntries(names.map((name) => [name, {name, enabled: true, customUnitRateID: name}]));

// Vitest builds the tables of `test.each` before this runs, so they can hold translation keys but
// no results of `translate`.
beforeAll(() => IntlStore.load('en'));

// Amounts are in cents. Whole dollars lose their decimals, so 2500 gives $25, while 1250 keeps
// both digits as $12.50.
test.each([
    [2500, '$25 • Default'],
    [1234, '$12.34 • Default'],
    [1250, '$12.50 • Default'],
    [CONST.DISABLED_MAX_EXPENSE_VALUE, '$0 • Default'],
])('a category shows the whole amount above which its workspace wants receipts: %i as %s', (maxExpenseAmountNoReceipt, text) => {
    expect(formatRequireReceiptsOverText(translate, policy({maxExpenseAmountNoReceipt}))).toBe(text);
});

describe('rates', () => {
    // Rates are in cents and shown in whole units with up to four decimals: 65.4321 becomes
    // 0,6543. The full form has at least two, so 70 gives 0,70 instead of 0,7.
    test.each([
        [70, '0,7', '0,70'],
        [65.4321, '0,6543', '0,6543'],
        [undefined, '0', '0,00'],
    ])('%s shows as %s and %s', (rate, short, full) => {
        expect([getUnitRateValue(inGerman, {rate}), getUnitRateValue(inGerman, {rate}, true)]).toEqual([short, full]);
    });

    // Text that is no number, has five decimals or is too long is invalid, and so is a comma, as
    // `inEnglish` doesn't turn it into a point. A readable number that isn't above zero gets the
    // error for low rates instead.
    test.each([
        ['.5', undefined],
        ...['0', '-1'].map((text) => [text, 'common.error.lowRateError'] as const),
        ...['', '.', '1.23456', '123456789', '1,5'].map((text) => [text, 'common.error.invalidRateError'] as const),
    ] as const)('typing "%s" gives %s', (rate, error) => {
        expect(validateRateValue({rate}, inEnglish, translate).rate).toBe(error && translate(error));
    });

    test('less than the rate can be reclaimed', () => {
        // Looks for the key and not its text, so an accepted value must leave the key out
        // altogether.
        const isRefused = (taxClaimableValue: string) =>
            'taxClaimableValue' in validateTaxClaimableValue({taxClaimableValue}, {customUnitRateID: '1', rate: 70}, translate);
        // The rate of 70 cents is 0.70, and the limit itself is already refused.
        expect(['0.69', '0.70'].map(isRefused)).toEqual([false, true]);
    });

    test('a new rate gets a name that is free, also after a deletion', () => {
        // Without rates the first one is the default. Where only "New Rate 1" is left, the plain
        // "New Rate" is free again and comes before any number.
        expect([named(), named('New Rate'), named('New Rate 1')].map(getOptimisticRateName)).toEqual([
            'Default Rate',
            'New Rate 1',
            'New Rate',
        ]);
    });
});

test('taxes', () => {
    const taxes = {id_CITY_TAX: {name: 'City tax', value: '2%'}, id_CITY_TAX_1: {name: 'Old', value: '1%'}};
    const taxRates = {...CONST.DEFAULT_TAX, taxes, foreignTaxDefault: 'id_CITY_TAX'};
    // Codes decide, not names: `id_CITY_TAX_1` is taken although its rate is called "Old", so the
    // count goes on to 2.
    expect(getNextTaxCode('City tax', taxes)).toBe('id_CITY_TAX_2');
    // The name clashes despite its other case, unless the rate that holds it is the one being
    // edited.
    expect([undefined, 'id_CITY_TAX'].map((own) => 'name' in validateTaxName(policy({taxRates}), {name: 'CITY TAX'}, own))).toEqual([
        true,
        false,
    ]);
    // 100 is still in range. "1e1" would be the number 10, but the pattern allows only digits and
    // a point; the empty text is caught as a missing field.
    expect(['0', '7.25', '100', '100.1', '-1', '1e1', ''].filter((value) => !validateTaxValue({value}).value)).toEqual([
        '0',
        '7.25',
        '100',
    ]);
    expect(formatDefaultTaxRateText(translate, 'id_CITY_TAX', taxes.id_CITY_TAX, taxRates)).toBe(
        `City tax • 2% • ${translate('workspace.taxes.foreignDefault')}`,
    );
});

test('report fields', () => {
    const withField = policy({fieldList: {key: {name: 'a b', fieldID: 'field_id_A_B', type: 'text'}}});
    // "A B" leads to the stored `field_id_A_B`, while two blanks lead to another ID.
    expect(['A B', 'a  b'].map((name) => isReportFieldNameTaken(withField, name))).toEqual([true, false]);
    const isFine = (name: string) => !validateReportFieldListValueName(name, 'Own', ['Own', 'Web'], 'value').value;
    // "Own" is the value being edited, and case tells "web" from "Web". A tree takes two 16-bit
    // units, yet 256 of them pass, so length is counted in characters.
    expect(['Own', 'web', '🌲'.repeat(256), 'Web', ' ', '🌲'.repeat(257)].map(isFine)).toEqual([true, true, true, false, false, false]);
});

describe('tags', () => {
    // The letters go in backwards, so the order in the results comes from sorting.
    const offer = (count: number, more = {}) =>
        getTagListSections({
            tags: named(...'hgfedcba'.split('').slice(-count)),
            localeCompare: (a, b) => a.localeCompare(b),
            translate,
            recentlyUsedTags: ['gone', 'c', 'b'],
            selectedOptions: [{name: 'b'}],
            ...more,
        }).map(({title, data}) => `${title}:${data.map(({text}) => text).join('')}`);

    test('few are one list, many have sections, and a search narrows them', () => {
        // Eight tags are enough for sections. The selected "b" comes first and isn't repeated; of
        // the recent ones only "c" is left, because "gone" is no longer a tag.
        expect([offer(7), offer(8), offer(8, {searchValue: 'D'})]).toEqual([[':bacdefg'], [':b', 'Recent:c', 'All:acdefgh'], [':d']]);
    });

    describe('of levels that depend on each other, beside a list of an accounting system', () => {
        const policyTags: PolicyTagLists = {
            Land: {name: 'Land', orderWeight: 0, required: true, tags: named('Norge', 'Sverige')},
            City: {name: 'City', orderWeight: 1, required: true, tags: {Oslo: {name: 'Oslo', enabled: true, parentTags: ['Norge']}}},
            Class: {name: 'Class', orderWeight: 2, required: true, tags: named('Retail')},
        };

        test('each shows once it leaves a choice', () => {
            const shown = (tag: string) =>
                getTagVisibility({shouldShowTags: true, policy: policy({hasMultipleTagLists: true}), policyTags, transaction: {tag}}).map(
                    ({shouldShow}) => shouldShow,
                );
            // Oslo has Norge as its parent, so the city appears only under Norge. Class has no
            // parent tags and shows in each case.
            expect([shown(''), shown('Norge'), shown('Sverige')]).toEqual([
                [true, false, true],
                [true, true, true],
                [true, false, true],
            ]);
        });

        test('a new choice takes along only what depends on it', () => {
            // Oslo falls away with Norge, but its level stays as an empty place between the
            // colons, which keeps Retail at the third level.
            expect(replaceTagLevel('Norge:Oslo:Retail', 'Sverige', 0, Object.values(policyTags))).toBe('Sverige::Retail');
        });
    });
});

test('domains leave out public ones and ours, and the first of equals is the most frequent', () => {
    const admins = [
        'a@Fir.no',
        'b@gmail.com',
        `c@${CONST.TALLIVO_PARTNER_NAME}`,
        'd@pine.no',
        'e@fir.no',
        `+4791234501${CONST.SMS.DOMAIN}`,
    ];
    const workspace = policy({employeeList: Object.fromEntries(admins.map((login) => [login, {role: 'admin'}]))});
    // The two spellings of the first domain differ only in case and count as one.
    expect(getAdminsPrivateEmailDomains(workspace)).toEqual(['fir.no', 'pine.no']);
    // The workspace decides, not the order of the accepted domains.
    expect(getMostFrequentEmailDomain(['pine.no', 'fir.no'], workspace)).toBe('fir.no');
});

test('the label of imported projects takes its type from them', () => {
    // Only jobs are mapped, so the label speaks of projects and leaves customers out.
    const connections = {netsuite: {options: {config: {syncOptions: {mapping: {jobs: 'TAG'}}}}}} as const;
    expect(getCustomersOrJobsLabelNetSuite(policy({connections}), translate)).toBe('Projects, imported as tags');
});

// One workspace that isn't pending is enough, even beside a deleted one. When all are pending, a
// deletion among them outweighs an update.
test.each([
    [['update'], true],
    [['delete'], false],
    [['update', 'delete'], false],
    [[null, 'delete'], true],
] as const)('workspaces that are pending %j have expense chats: %s', (marks, expected) => {
    expect(hasActiveChatEnabledPolicies(marks.map((pendingAction) => policy({isPolicyExpenseChatEnabled: true, pendingAction})))).toBe(
        expected,
    );
});

test('expenses move to the default workspace; with a personal default and two others the user chooses', () => {
    const policies = {a: policy({}), b: policy({id: 'B'}), own: policy({id: 'OWN', type: 'personal'})};
    expect(choosePolicyForMovingExpenses(policies, 'B', 'o@pine.no', false).policyForMovingExpensesID).toBe('B');
    // The personal workspace doesn't fit although it is active, which leaves A and B and no single
    // fallback.
    expect(choosePolicyForMovingExpenses(policies, 'OWN', 'o@pine.no', false)).toMatchObject({
        policyForMovingExpensesID: undefined,
        shouldSelectPolicy: true,
    });
    // Neither workspace is set up for per diem, so nothing fits and there is nothing to choose
    // from.
    expect(choosePolicyForMovingExpenses(policies, 'B', 'o@pine.no', true).shouldSelectPolicy).toBe(false);
    // A workspace that is being deleted, or whose creation failed, drops out even as the active
    // one, and A remains as the only fallback.
    for (const lost of [{pendingAction: 'delete'}, {pendingAction: 'add', errors: {1: 'Refused'}}] as const) {
        const rest = {...policies, b: policy({...lost, id: 'B'})};
        expect(choosePolicyForMovingExpenses(rest, 'B', 'o@pine.no', false).policyForMovingExpenses).toBe(policies.a);
    }
});

test('a new default approver changes nothing for those who were refused or are leaving', () => {
    const employee = (change: object) => ({submitsTo: 'a@x.y', ...change});
    const employeeList = {
        'a@x.y': employee({}),
        'b@x.y': employee({}),
        'kept@x.y': employee({errors: {1: 'Could not be removed'}}),
        'refused@x.y': employee({pendingAction: 'add', errors: {1: 'No such person'}}),
        'gone@x.y': employee({pendingAction: 'delete'}),
    };
    const workspace = policy({approver: 'a@x.y', approvalMode: 'BASIC', employeeList});
    const describeAll = describeMembers({});
    const members = ['a@x.y', 'b@x.y', 'kept@x.y'].map(describeAll);
    const workflow = (approver: string) => ({members, approvers: [describeAll(approver)], isDefault: true});
    const {employees} = convertApprovalWorkflowToPolicyEmployees(workspace, workflow('a@x.y'), workflow('b@x.y'));
    // Errors alone don't exclude a member: the one who couldn't be removed still gets the new
    // approver. A failed addition and a pending deletion do.
    expect(Object.keys(employees)).toEqual(['a@x.y', 'b@x.y', 'kept@x.y']);
});

test.each([
    ['a@x.y', 'BASIC'],
    ['b@x.y', 'ADVANCED'],
])('approvals that are switched on while a member submits to %s begin as %s', (submitsTo, mode) => {
    // If both submit to "a", one approver is in use and the mode is basic. If "b" submits to
    // itself, "a" and "b" both approve, and two approvers make it advanced.
    const employeeList = {'a@x.y': {submitsTo: 'a@x.y'}, 'b@x.y': {submitsTo}};
    expect(getModeOfNewApprovals(policy({approver: 'a@x.y', approvalMode: 'OPTIONAL', employeeList}))).toBe(mode);
});
