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
])('finds %s', (query, first) => expect(searchCountryOptions(query, options)[0]?.text).toBe(first));

it('finds nothing for punctuation and everything for nothing', () => {
    expect(searchCountryOptions('?!', options)).toEqual([]);
    expect(searchCountryOptions(' ', options)).toBe(options);
});

it('turns the name of a country into its code', () => {
    expect(normalizeCountryCode({country: 'United States', city: 'Reno'})).toEqual({country: 'US', city: 'Reno'});
    expect(normalizeCountryCode({country: 'Atlantis'})).toEqual({country: 'Atlantis'});
});
