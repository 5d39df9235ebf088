/*
 * Checks match scores and the sections built with them, on four currencies. A helper reduces each
 * section to its title and a string of codes, so one comparison covers grouping, order and
 * selection.
 */
import {expect, test} from 'vitest';
import {getCurrencySections} from './getCurrencySections';
import {getMatchScore} from './getMatchScore';

test.each([
    ['USD', 'usd', 3],
    ['USD', 'us', 2],
    ['USD', 'sd', 1],
    ['USD', 'eur', 0],
    ['dólar estadounidense', 'dolar', 2],
])('%s answers %s with %i', (text, search, score) => expect(getMatchScore(text, search)).toBe(score));

const show = (query: Partial<Parameters<typeof getCurrencySections>[0]>) =>
    getCurrencySections({
        currencies: {AUD: {symbol: 'A$'}, EUR: {symbol: '€'}, PLN: {symbol: 'zł'}, USD: {symbol: '$'}},
        selectedCodes: [],
        recentCodes: [],
        excludedCodes: [],
        searchText: '',
        canSelectMultiple: false,
        // EUR and PLN fall back to their code, so they get no second text.
        getName: (code) => ({AUD: 'Australian Dollar', USD: 'US Dollar'})[code] ?? code,
        titles: {recent: 'Recents', all: 'All'},
        ...query,
    }).map(({title, data}) => [title, data?.map(({currencyCode, isSelected}) => `${currencyCode}${isSelected ? '*' : ''}`).join(' ')]);

test('no currency shows twice or although it is left out, and a search puts the best match first', () => {
    // XXX is no known currency and USD is excluded, so neither shows among the recents.
    expect(show({selectedCodes: ['EUR'], recentCodes: ['PLN', 'USD', 'XXX'], excludedCodes: ['USD']})).toEqual([
        ['Recents', 'PLN'],
        ['All', 'AUD EUR*'],
    ]);
    // PLN is already taken as chosen, which leaves the recent section empty and dropped.
    expect(show({selectedCodes: ['EUR', 'PLN'], recentCodes: ['PLN'], canSelectMultiple: true})).toEqual([
        [undefined, 'EUR* PLN*'],
        ['All', 'AUD USD'],
    ]);
    // USD begins with "us" and scores 2; "Australian" merely contains it and scores 1.
    expect(show({searchText: ' us '})).toEqual([[undefined, 'USD AUD']]);
    expect(show({searchText: 'xyz'})).toEqual([[undefined, '']]);
});
