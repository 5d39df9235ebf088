/*
 * Checks search queries through the functions that the folder exports: typed text is parsed into
 * filters, written back in its one form, turned into service values, hashed, put into words and
 * completed with suggestions. Most tests are tables in which a row holds an input and its exact
 * result, so a new case is usually a new row. The later groups build on the earlier ones, since a
 * readable query is judged by whether it leads back to the same written query. One lookup of
 * people is replaced for the whole file, and the records of names are shared by the last group.
 */
import {describe, expect, it, vi} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {
    buildCannedSearchQuery,
    buildSearchQueryJSON,
    buildSearchQueryString,
    buildSubstitutionsMap,
    buildTypedQuery,
    buildUserReadableQueryString,
    getQueryWithUpdatedValues,
    getUpdatedSubstitutionsMap,
    getValueSuggestions,
    sanitizeSearchValue,
} from '.';

// Vitest lifts this above the imports, so the modules under test already load with the
// replacement. Spreading the original keeps the other helpers real, which the naming tests need.
vi.mock('@src/libs/people/PersonalDetailsUtils', async (importOriginal) => ({
    ...(await importOriginal<object>()),
    // Just one login is known. Any other value gives undefined, which makes the conversion leave
    // it as typed.
    personalDetailsForLogin: (login: string) => (login === 'zofia@studio.example' ? {accountID: 7} : undefined),
}));

/**
 * The form of one comparison in the parsed tree. In the rows below a single value is a plain
 * string and several are a list, while keywords are a list even when there is one.
 */
const leaf = (left: string, operator: string, right: string | string[]) => ({left, operator, right});

describe('reading a query', () => {
    // Rows worth knowing: a no-break space counts as blank, empty list items vanish, and an
    // unclosed quote runs to the end and is trimmed. "Draft" stays as typed under merchant,
    // because only a status translates it. An unknown key such as "sortorder" makes the whole
    // piece a keyword.
    it.each([
        ['', null],
        ['  \u00A0 ', null],
        ['merchant:,,a,,b,,', leaf('merchant', 'eq', ['a', 'b'])],
        ['Merchant : a', leaf('merchant', 'eq', 'a')],
        ['merchant:"Café, Mirabel"', leaf('merchant', 'eq', 'Café, Mirabel')],
        ['merchant:“Joe"s Pipe”', leaf('merchant', 'eq', 'Joe"s Pipe')],
        ['merchant:"Hotel Aurora ', leaf('merchant', 'eq', 'Hotel Aurora')],
        ['merchant:drafthouse', leaf('merchant', 'eq', 'drafthouse')],
        ['merchant:Draft', leaf('merchant', 'eq', 'Draft')],
        ['expense-type:per-diem', leaf('expenseType', 'eq', 'perDiem')],
        ['-from:1,2', leaf('from', 'neq', ['1', '2'])],
        ['amount>=5', leaf('amount', 'gte', '5')],
        ['category!=Meals', leaf('category', 'neq', 'Meals')],
        ['ReportField-cost-center:abc', leaf('reportField-cost-center', 'eq', 'abc')],
        ['report-field-cost-center:abc', leaf('reportField-cost-center', 'eq', 'abc')],
        ['from: type:chat', null],
        ['sortorder:asc', leaf('keyword', 'eq', ['sortorder:asc'])],
        ['http://a.example', leaf('keyword', 'eq', ['http://a.example'])],
    ])('%s', (text, filters) => {
        // Null and undefined differ here. Null means that the text was read and holds no filters;
        // a refused query would give undefined and fail the row.
        expect(buildSearchQueryJSON(text)?.filters).toEqual(filters);
    });

    it('joins filters from the left, all words last', () => {
        // The type is missing from the tree because it becomes a field of the query. The two words
        // were typed apart, yet they end up in one keyword leaf at the far right.
        expect(buildSearchQueryJSON('coffee amount>1 type:expense "big cup" tag:x')?.filters).toEqual({
            operator: 'and',
            left: {operator: 'and', left: leaf('amount', 'gt', '1'), right: leaf('tag', 'eq', 'x')},
            right: leaf('keyword', 'eq', ['coffee', 'big cup']),
        });
    });

    it('sets the fields of the query', () => {
        // Keys are read in any case and with or without the dash in these spellings, and "draft"
        // becomes the stored "drafts". The empty flatFilters proves that none of these keys is
        // left behind as a filter.
        const query = buildSearchQueryJSON('type:chat status:outstanding,draft Sort-Order:ASC sortBy:Amount GROUPBY:From workspace:A1');
        expect(query).toMatchObject({
            type: 'chat',
            status: ['outstanding', 'drafts'],
            sortOrder: 'asc',
            sortBy: 'amount',
            groupBy: 'from',
            policyID: ['A1'],
            flatFilters: [],
        });
    });

    // Status is kept as bare values without an operator, so an exclusion would turn into its
    // opposite if it were let through.
    it.each(['type:nonsense', 'status!=paid', 'group-by:weather'])('refuses %s, which it could only misread', (text) => {
        expect(buildSearchQueryJSON(text)).toBeUndefined();
    });
});

describe('writing a query', () => {
    it.each([
        ['from:a,b', 'from:a,b'],
        ['workspace:"Harbor Pine"', 'policyID:"Harbor Pine"'],
        ['-from:a,b', '-from:a,b'],
        ['amount>5 amount<9', 'amount>5 amount<9'],
        ['tax-rate:"id 1" coffee "big cup"', 'taxRate:"id 1" coffee "big cup"'],
    ])('%s', (text, written) => {
        // The start is the same for all rows: the defaults are written out, while an empty status
        // and grouping are left out.
        expect(buildSearchQueryString(buildSearchQueryJSON(text))).toBe(`type:expense sortBy:date sortOrder:desc ${written}`);
    });

    it.each(['plain', 'two words', 'a,b', 'say "hi", twice', '"', 'C:\\My Docs\\', 'a\\" b', 'a" merchant:b', 'type:chat', '-from:1', ' '])(
        'reads the value [%s] back as it was, as a filter and as a word',
        (value) => {
            // The values hold what the syntax itself uses: spaces, commas, quotes, backslashes, a
            // leading minus and whole filters. Without quoting, "type:chat" would change the type
            // instead of being searched for.
            const text = sanitizeSearchValue(value);
            // The second filter shows that the value ends where it should. Merchant comes first in
            // the text, so it is entry 0.
            expect(buildSearchQueryJSON(`merchant:${text} amount>1`)?.flatFilters[0]?.filters).toEqual([{operator: 'eq', value}]);
            // Exactly three values must come out: a value that broke apart would add some, and one
            // that ran on would swallow the "y".
            expect(buildSearchQueryJSON(`x ${text} y`)?.flatFilters[0]?.filters.map((filter) => filter.value)).toEqual(['x', value, 'y']);
        },
    );

    it('gives menus their queries', () => {
        expect(buildCannedSearchQuery()).toBe('type:expense sortBy:date sortOrder:desc');
        expect(buildCannedSearchQuery({type: 'nonsense'})).toBe('type:expense sortBy:date sortOrder:desc');
        // A card brings two filters, its ID and the expense type "card". Root fields come first in
        // a fixed order, whatever the order of the options.
        expect(buildCannedSearchQuery({cardID: '9', groupBy: 'card', status: ['paid', 'done']})).toBe(
            'type:expense status:paid,done sortBy:date sortOrder:desc groupBy:card expenseType:card cardID:9',
        );
    });

    // After a comparison sign a comma belongs to the number, so 1,250.50 becomes 125050. After a
    // colon it parts values, so 5,250 is 5 and 250 and becomes 500,25000. A login under assignee
    // stays as it is.
    it.each([
        ['amount>12.5', 'amount>1250'],
        ['amount>=1,250.50 total<1,25,000 amount:5,250', 'amount>=125050 total<12500000 amount:500,25000'],
        ['amount:abc', 'amount:abc'],
        ['from:zofia@studio.example,8', 'from:7,8'],
        ['assignee:zofia@studio.example', 'assignee:zofia@studio.example'],
        ['report-id:"1, ,2"', 'reportID:"1,2"'],
    ])('turns %s into what the service knows', (text, written) => {
        expect(getQueryWithUpdatedValues(text)).toBe(`type:expense sortBy:date sortOrder:desc ${written}`);
    });

    it('reads amounts as the language writes them', () => {
        const locale = vi.spyOn(IntlStore, 'getCurrentLocale').mockReturnValue('de');
        // In German the point groups thousands and the comma marks decimals, so 1.000 becomes
        // 100000. The point in 99.5 cannot group thousands and is read as a decimal mark, which
        // gives 9950.
        expect(getQueryWithUpdatedValues('amount>1.000 total<=1.250,50 purchase-amount<12,5 amount:99.5')).toContain(
            'amount>100000 total<=125050 purchaseAmount<1250 amount:9950',
        );
        // The spy would otherwise stay in place for the tests that follow.
        locale.mockRestore();
    });
});

describe('telling queries apart', () => {
    it('gives lasting numbers', () => {
        // Fixed numbers catch a change in the hashed text or its order, even one that would still
        // give equal queries equal hashes.
        expect(buildSearchQueryJSON('merchant:Cafe amount>1000')).toMatchObject({
            recentSearchHash: 882681718,
            hash: 988952462,
            similarSearchHash: 1377699570,
        });
    });

    // The three flags stand for hash, recentSearchHash and similarSearchHash. Sorting counts for
    // the first alone. Another person changes the first two, as the third takes only the filter's
    // key, but another action changes all three because its value is part of the shape.
    it.each([
        ['from:a,b amount>5', 'amount>5 from:b,a', true, true, true],
        ['merchant:a,B status:Paid', 'merchant:A,b status:paid', true, true, true],
        ['from:a', 'from:a sortOrder:asc', false, true, true],
        ['from:a', 'from:b', false, false, true],
        ['action:pay', 'action:approve', false, false, false],
    ])('%s and %s', (first, second, isSame, isSameRecent, isSimilar) => {
        const [a, b] = [buildSearchQueryJSON(first), buildSearchQueryJSON(second)];
        expect([a?.hash === b?.hash, a?.recentSearchHash === b?.recentSearchHash, a?.similarSearchHash === b?.similarSearchHash]).toEqual([
            isSame,
            isSameRecent,
            isSimilar,
        ]);
    });
});

describe('putting a query into words', () => {
    // Turns {id_VAT: 'VAT 20'} into the nested form of a policy, {taxes: {id_VAT: {name: 'VAT
    // 20'}}}.
    const taxRates = (taxes: Record<string, string>) => ({
        taxes: Object.fromEntries(Object.entries(taxes).map(([key, name]) => [key, {name}])),
    });
    // The records clash on purpose: two people called Ana, two workspaces called 2026, one tax
    // name with two keys, and the key id_LOW with two names. D1 has no role and E1 is personal, so
    // neither may be suggested as a workspace.
    const names = {
        personalDetails: {
            1: {accountID: 1, displayName: 'Ana', login: 'ana@one.example'},
            2: {accountID: 2, displayName: 'Ana', login: 'ana@two.example'},
            7: {accountID: 7, displayName: 'Zofia, W.', login: 'wojcik@studio.example'},
            8: {accountID: 8, displayName: 'Me'},
        },
        policies: {
            policy_A1: {id: 'A1', role: 'admin', name: 'Harbor & Pine', taxRates: taxRates({id_VAT: 'VAT 20', id_LOW: 'Low'})} as Policy,
            policy_B1: {id: 'B1', role: 'user', name: '2026', taxRates: taxRates({id_TVA: 'VAT 20', id_LOW: 'Reduced'})} as Policy,
            policy_C1: {id: 'C1', role: 'user', name: '2026'} as Policy,
            policy_D1: {id: 'D1', name: 'A client of ours'} as Policy,
            policy_E1: {id: 'E1', role: 'admin', type: 'personal', name: 'me@studio.example'} as Policy,
        },
        cardFeeds: {
            sharedNVP_private_domain_member_5: {
                settings: {companyCards: {'plaid.ins_19': {}}, companyCardNicknames: {'plaid.ins_19': 'Travel'}},
            },
        },
        currentUserAccountID: 8,
    };

    // IDs without a record, such as 9 or 6_gone, stay as they are. A name already taken by another
    // ID gets its own ID added, hence "2026 (C1)". Both VAT keys share one name inside a filter,
    // but need two once one of them is excluded.
    it.each([
        ['status:drafts group-by:from workspace:A1', 'type:expense status:draft group-by:from workspace:"Harbor & Pine"'],
        ['from:7,8,9 amount>1250', 'type:expense from:"Zofia, W.",me,9 amount>12.5'],
        ['expense-type:perDiem merchant:drafts', 'type:expense expense-type:per-diem merchant:drafts'],
        ['from:1,2', 'type:expense from:"Ana (ana@one.example)","Ana (ana@two.example)"'],
        ['workspace:B1,C1 sortBy:amount', 'type:expense workspace:2026,"2026 (C1)"'],
        ['taxRate:id_VAT,id_TVA,id_LOW', 'type:expense tax-rate:"VAT 20",Low,Reduced'],
        ['taxRate:id_VAT -taxRate:id_TVA', 'type:expense tax-rate:"VAT 20" -tax-rate:"VAT 20 (id_TVA)"'],
        [String.raw`feed:5_plaid.ins_19,6_gone card:404 tag:a\:b`, 'type:expense feed:Travel,6_gone card:404 tag:a:b'],
    ])('%s, and back', (text, readable) => {
        const query = buildSearchQueryJSON(text);
        if (!query) {
            throw new Error('The query must parse');
        }
        expect(buildUserReadableQueryString(query, names)).toBe(readable);
        // The readable text drops the sorting, so the query is handed over as well; without it
        // sortBy:amount could not come back.
        expect(buildTypedQuery(readable, buildSubstitutionsMap(query, names), names, query)).toBe(buildSearchQueryString(query));
    });

    it('knows a name that was typed in full, also one of several things', () => {
        // With no remembered substitutions the names alone must do. Case is ignored, and 2026
        // stands for both workspaces that carry it.
        expect(buildTypedQuery('workspace:"harbor & pine",2026 tax-rate:"VAT 20"', {}, names)).toContain(
            'policyID:A1,B1,C1 taxRate:id_VAT,id_TVA',
        );
    });

    it('remembers only names that are still there', () => {
        // A substitution belongs to a key and a name together, so "from:Bo" is dropped although Bo
        // still appears under "to".
        expect(getUpdatedSubstitutionsMap('from:Ana to:Bo', {'from:Ana': '1', 'from:Bo': '2'})).toEqual({'from:Ana': '1'});
    });

    // A type narrows the statuses. For "d", values that begin with it come before those that
    // merely contain it, and "paid" is not offered again. People are found by login too, as with
    // "wojc". A space after an unquoted value ends it, so nothing is suggested.
    it.each([
        ['status:', ['unreported', 'draft', 'outstanding', 'approved', 'done', 'paid', 'current', 'past', 'completed']],
        ['type:expense-report status:', ['draft', 'outstanding', 'approved', 'done', 'paid']],
        ['type:expense-report status:paid,d', ['draft', 'done', 'outstanding', 'approved']],
        ['from:"zof', ['Zofia, W.']],
        ['to:wojc', ['Zofia, W.']],
        ['from:ana', ['Ana (ana@one.example)', 'Ana (ana@two.example)']],
        ['tax-rate:v', ['VAT 20']],
        ['feed:', ['Travel']],
        ['group-by:w', ['withdrawal-id']],
        ['workspace:', ['Harbor & Pine', '2026', '2026 (C1)']],
        ['from:Zofia ', []],
        ['zof', []],
    ])('suggests what may follow %s', (text, values) => {
        expect(getValueSuggestions(text, names).map((suggestion) => suggestion.text)).toEqual(values);
    });

    it('says a login beside a name, and not twice for whoever has no other', () => {
        const personalDetails = {
            1: {accountID: 1, displayName: 'Bo', login: '+14155550123@tallivo.sms'},
            2: {accountID: 2, displayName: '+14155550124', login: '+14155550124@tallivo.sms'},
        };
        const suggestions = getValueSuggestions('from:', {personalDetails});
        // The second person's name is the login without its SMS domain, so a second line would
        // only repeat it.
        expect(suggestions.map(({alternateText}) => alternateText)).toEqual([expect.stringContaining('555-0123'), undefined]);
    });
});
