// @vitest-environment node
import {beforeAll, describe, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {searchInServer} from '@src/libs/actions/reports/ReportChatActions';
import {translateLocal} from '@src/libs/formats/Localize';
import {getAllReports} from '@src/libs/reports/ReportUtils';
import {buildSearchQueryJSON, buildSearchQueryString} from '@src/libs/search/SearchQueryUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {startSignedInClient} from '../../../../tests/signedInClient';
import {
    buildFilterFormValuesFromQuery,
    buildQueryStringFromFilterFormValues,
    describeFilter,
    FILTERS,
    getBarFilters,
    getDatePresets,
    getOfferedOptions,
    getReportFieldSearchKey,
    toChoiceChanges,
} from '.';
import type {FilterChanges, FilterContext, FilterForm} from '.';

// Vitest calls a function returned from beforeAll once the tests are done, so handing back stop
// shuts the client down.
beforeAll(async () => (await startSignedInClient()).stop);

const parse = (text: string) => buildSearchQueryJSON(text) as SearchQueryJSON;
const formOf = (text: string) => buildFilterFormValuesFromQuery(parse(text));
/**
 * Writes the query back without passing through the form. Expected texts take this way too, so the
 * comparisons don't depend on the spelling that the writer prefers.
 */
const canonical = (text: string) => buildSearchQueryString(parse(text));

/**
 * Each of these must survive with nothing but the form fields to rebuild it from, so they run
 * through both round trips below.
 */
const HELD_BY_FIELDS = [
    'type:expense status:drafts,paid groupBy:card policyID:A,B groupCurrency:EUR',
    'date>2025-01-01 date<2025-02-01 submitted:this-month approved:never paid<2025-03-01 exported:never posted:last-statement withdrawn:2025-01-05',
    'amount>1250 amount<9000 total:500 purchaseAmount<100 currency:USD,EUR purchaseCurrency:PLN',
    'merchant:a,"b, c" description:"\\"tea\\""',
    'merchant:"Café, Mirabel" description:"two words" title:Trip reportID:1,2 withdrawalID:9 coffee "big cup" "from:me" "5\\" pipe"',
    'from:1,2 to:3 attendee:4 category:none,Uncategorized,Meals tag:none,"a b" taxRate:id_VAT expenseType:cash,perDiem',
    'cardID:7,8 feed:5_vcf billable:yes reimbursable:no action:pay withdrawalType:reimbursement has:receipt,tag',
    'reportField-cost-center:Sales reportField-region:East,"North, West" reportField-due>2025-01-01 reportField-due<2025-02-01 reportField-start:last-month',
    'type:chat in:4,5 is:unread,pinned has:link',
    'type:task assignee:3 status:completed',
];
/**
 * These need the source query to come back whole: payer and exporter have no field, and a field
 * that read >= would write >. They are therefore left out of the test that clears sourceQuery.
 */
const CARRIED_OVER = [
    'sortBy:amount sortOrder:asc -category:Meals payer:1 exporter:2 date>=2025-01-01 amount<=5',
    'has:receipt has:tag action:pay,approve',
];

describe('a query and its form', () => {
    test('the table names every filter of the language', () => {
        const used = [...HELD_BY_FIELDS, ...CARRIED_OVER].join(' ');
        // A key counts as used when a colon, a comparison sign or a hyphen follows it; the hyphen
        // is for report fields. Free words such as coffee carry no key, which is why keyword is
        // the one left over. A key added to the constants fails here until a query above uses it.
        expect(Object.values(CONST.SEARCH.SYNTAX_FILTER_KEYS).filter((key) => !new RegExp(`\\b${key}[:<>-]`).test(used))).toEqual([
            'keyword',
        ]);
    });

    test.each([...HELD_BY_FIELDS, ...CARRIED_OVER])('%s comes back as it was', (text) => {
        expect(buildQueryStringFromFilterFormValues(formOf(text))).toBe(canonical(text));
    });

    test.each(HELD_BY_FIELDS)('%s comes back from the fields alone', (text) => {
        // Without the source query there is nothing to copy conditions from, so a field that is
        // read but not written back shows up here.
        expect(buildQueryStringFromFilterFormValues({...formOf(text), sourceQuery: null})).toBe(canonical(text));
    });

    // Each row holds a query, the changes to its form and the expected query. An untouched >=
    // stays, while the changed upper date is written with <. Emptying from removes from:2 but not
    // the negated from:1. A switch to chat drops merchant and tag, which chats don't have, and
    // keeps from and the free word. Blank text and the form's own state, such as isLoading and
    // errors, add no condition.
    test.each<[string, FilterForm, string]>([
        ['date>=2025-01-01 date<=2025-02-01', {dateBefore: '2025-03-01'}, 'date>=2025-01-01 date<2025-03-01'],
        ['sortOrder:asc -from:1 from:2', {from: []}, 'sortOrder:asc -from:1'],
        ['merchant:a,b', {merchant: '"a", "b c"'}, 'merchant:a,"b c"'],
        ['merchant:x from:1 -tag:y tea', {type: 'chat'}, 'type:chat from:1 tea'],
        [
            '',
            {merchant: ' ', isLoading: false, errors: {1: 'x'}, status: 'drafts,paid', reportID: '1, 2'},
            'status:drafts,paid reportID:1,2',
        ],
        ['', {[getReportFieldSearchKey('Client: Name')]: 'Lumen'}, 'reportField-client--name:Lumen'],
    ])('%s changed by %j', (text, changes, result) => {
        expect(buildQueryStringFromFilterFormValues({...formOf(text), ...changes})).toBe(canonical(result));
    });
});

/**
 * A and B both call their rate VAT but use different keys, so one chosen name has to stand for
 * several values. P is a personal workspace, whose categories should not be offered.
 */
const workspace = (id: string, type: string, taxKey: string) => ({id, type, taxRates: {taxes: {[taxKey]: {name: 'VAT'}}}}) as Policy;
/**
 * The categories are disabled on purpose of the check: the tests below still expect them in the
 * list.
 */
const named = (...names: string[]) => Object.fromEntries(names.map((name) => [name, {name, enabled: false}]));
const contextOf = (text: string): FilterContext => ({
    form: formOf(text),
    login: '',
    translate: translateLocal,
    localeCompare: (a, b) => a.localeCompare(b),
    policies: {
        policy_A: workspace('A', 'team', 'id_A'),
        policy_B: workspace('B', 'team', 'id_B'),
        policy_P: workspace('P', 'personal', 'id_A'),
    },
    categories: {
        policyCategories_A: named('R&amp;D', 'Meals'),
        policyCategories_B: named('Meals', 'Fees'),
        policyCategories_P: named('Pets'),
    },
    cardList: {
        7: {cardID: 7, fundID: '5', bank: 'vcf', lastFourPAN: '1111', state: 3, domainName: 'one.example'},
        8: {cardID: 8, fundID: '6', bank: 'cdf', lastFourPAN: '2222', state: 3, domainName: 'two.example'},
    },
});

describe('the choices of a filter', () => {
    // Without a workspace in the query, A and B both contribute: Meals appears once, and Pets from
    // the personal workspace is absent. With policyID:B only its own categories remain, and Gone,
    // which no workspace has, is added at the end because it is chosen.
    test.each([
        ['', ['search.noCategory', 'R&D', 'Meals', 'Fees']],
        ['policyID:B category:Gone', ['search.noCategory', 'Meals', 'Fees', 'Gone']],
    ])('categories for [%s]', (text, texts) => {
        expect(getOfferedOptions(FILTERS.CATEGORY, contextOf(text)).map((option) => option.text)).toEqual(texts);
    });

    // Each row gives a filter, the query before, the values chosen and the changes to be saved.
    // Going to chat also clears the grouping and the status, while picking expense again clears
    // nothing else. Grouping by something new leaves the group currency alone, but removing the
    // grouping removes both. VAT becomes id_A and id_B, or just id_B when the query names
    // workspace B. An emptied choice is saved as an empty string, an empty list or null, depending
    // on the filter.
    test.each<['TYPE' | 'GROUP_BY' | 'STATUS' | 'HAS' | 'TAX_RATE' | 'BILLABLE', string, string[], FilterChanges]>([
        ['TYPE', 'status:paid', ['chat'], {type: 'chat', groupBy: null, groupCurrency: null, status: ''}],
        ['TYPE', 'status:paid', ['expense'], {type: 'expense'}],
        ['GROUP_BY', 'groupBy:card', ['from'], {groupBy: 'from'}],
        ['GROUP_BY', 'groupBy:card groupCurrency:EUR', [], {groupBy: null, groupCurrency: null}],
        ['STATUS', '', [], {status: ''}],
        ['HAS', '', [], {has: []}],
        ['BILLABLE', '', [], {billable: null}],
        ['TAX_RATE', '', ['VAT'], {taxRate: ['id_A', 'id_B']}],
        ['TAX_RATE', 'policyID:B', ['VAT'], {taxRate: ['id_B']}],
    ])('%s of [%s] saves %j', (page, text, values, changes) => {
        expect(toChoiceChanges(FILTERS[page], values, contextOf(text))).toEqual(changes);
    });

    test('only some dates can be "never" or a statement', () => {
        // Looking at the last preset is enough here, because the expected special ones stand at
        // the end of the list.
        const last = (key: string, hasStatements = false) => getDatePresets(key, hasStatements).at(-1);
        expect([last('date'), last('reportField-due'), last('posted'), last('posted', true), last('paid')]).toEqual([
            'last-month',
            'last-month',
            'last-month',
            'last-statement',
            'never',
        ]);
    });

    test('a card of a chosen feed is not named beside it', () => {
        // Card 7 has fund 5 and bank vcf, so it belongs to the chosen feed 5_vcf and the feed's
        // name covers it. Card 8 is from another feed and is named with its last four digits.
        expect(describeFilter(FILTERS.CARD, contextOf('feed:5_vcf cardID:7,8'))).toBe(
            'search.filters.card.cardFeedName, Mastercard - 2222',
        );
    });

    test('an amount reads as its language writes it', async () => {
        await IntlStore.load('de');
        // The query holds 50050 in hundredths, which is 500.5, and German writes that with a
        // comma.
        expect(describeFilter(FILTERS.AMOUNT, contextOf('amount>50050'))).toBe('Größer als 500,5');
        // The language is shared by the whole module, so it is set back for the tests that follow.
        await IntlStore.load('en');
    });

    // In the first row posted and groupCurrency are set, but they get no button without a feed and
    // a grouping. In the second a set feed is enough for the posted button, while a feed button
    // would also need more than one feed to choose from. In the third the status button is missing
    // because chats have no such filter.
    test.each([
        ['posted:last-month groupCurrency:EUR', 'type status date from'],
        ['groupBy:card feed:5_vcf posted:last-month withdrawn:never', 'type groupBy groupCurrency posted withdrawn status date from'],
        ['type:chat', 'type has is date from'],
    ])('the bar of [%s]', (text, keys) => {
        expect(
            getBarFilters(contextOf(text))
                .map(({key}) => key)
                .join(' '),
        ).toBe(keys);
    });
});

test('a chat that the store lacks is found by the service', async () => {
    const [key, room] = Object.entries(getAllReports()).find(([, report]) => report?.chatType === CONST.REPORT.CHAT_TYPE.POLICY_ROOM) ?? [];
    // The first round searches everywhere, the second within the room's workspace.
    for (const policyID of [undefined, room?.policyID]) {
        // Removed in each round, since the round before has brought the report back into the
        // store.
        await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT}${room?.reportID}`, null);
        // The name is sent in upper case, so the room must be found whatever the case of the
        // letters.
        searchInServer(room?.reportName?.toUpperCase() ?? '', policyID);
        // Read with no await in between, so the flag has to be set before searchInServer returns.
        expect(Lodex.getCached(LODEXKEYS.IS_SEARCHING_FOR_REPORTS)).toBe(true);
        // The flag falls back to false when the search is over, and the store is compared only
        // after that.
        await expect.poll(() => Lodex.getCached(LODEXKEYS.IS_SEARCHING_FOR_REPORTS)).toBe(false);
        expect(getAllReports()[key ?? '']?.reportName).toBe(room?.reportName);
    }
});
