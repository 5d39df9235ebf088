/*
 * Runs the country search and the name-to-code conversion against the full country table, turned
 * into options of the shape that the search reads. The table of queries covers codes, English
 * names, accents and names in the user's own language.
 */
import {expect, it} from 'vitest';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {normalizeCountryCode, searchCountryOptions} from './countries';
import {StringUtils} from '@src/libs/text/StringUtils';

const options = Object.entries(ALL_COUNTRIES).map(([value, text]) => ({
    value,
    keyForList: value,
    text,
    isSelected: false,
    searchValue: StringUtils.sanitizeString(`${value}${text}`),
}));

it.each([
    ['ca', 'Canada'],
    ['united states', 'United States'],
    ['côte', "Côte d'Ivoire"],
    ['Österr', 'Austria', 'de'],
    ['ドイツ', 'Germany', 'ja'],
    ['lotwa', 'Latvia', 'pl'],
])('finds %s', (query, first, locale = 'en') => expect(searchCountryOptions(query, options, locale)[0]?.text).toBe(first));

it('takes no state for the country with its code', () => {
    // In German the region CA is called "Kanada", so the code alone would match. The text
    // "California" differs from the English name of CA, which keeps the state out.
    const state = {value: 'CA', keyForList: 'CA', text: 'California', isSelected: false, searchValue: 'cacalifornia'};
    expect(searchCountryOptions('kanada', [state], 'de')).toEqual([]);
});

it('finds nothing for punctuation and everything for nothing', () => {
    expect(searchCountryOptions('?!', options, 'en')).toEqual([]);
    // A blank search hands back the very same array, not a copy, hence `toBe`.
    expect(searchCountryOptions(' ', options, 'en')).toBe(options);
});

it('turns the name of a country into its code', () => {
    expect(normalizeCountryCode({country: 'United States', city: 'Reno'})).toEqual({country: 'US', city: 'Reno'});
    expect(normalizeCountryCode({country: 'Atlantis'})).toEqual({country: 'Atlantis'});
});
