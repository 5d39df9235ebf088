import {foldText} from '@commonkit/foldText';
import CONST from '@src/constants/CONST';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {StringUtils} from '@src/libs/text/StringUtils';

export interface CountryOption {
    /** The country's code. */
    value: string;
    keyForList: string;
    text: string;
    isSelected: boolean;
    /** Code and name, sanitized. */
    searchValue: string;
}

const COUNTRY_OF_CURRENCY: Partial<Record<string, string>> = {
    USD: CONST.COUNTRY.US,
    AUD: CONST.COUNTRY.AU,
    CAD: CONST.COUNTRY.CA,
    GBP: CONST.COUNTRY.GB,
};
const CODE_LENGTH = 2;
const ENGLISH_NAMES: Partial<Record<string, string>> = ALL_COUNTRIES;

/** The country whose rules hold for bank accounts in a currency; empty where there are none. @public */
export function getCountryCodeForCurrency(currency: string): string {
    return COUNTRY_OF_CURRENCY[currency] ?? '';
}

function moveAhead(options: CountryOption[], isAhead: (option: CountryOption) => boolean): CountryOption[] {
    return [...options.filter(isAhead), ...options.filter((option) => !isAhead(option))];
}

/** Whether a country's name in the user's language begins with a text. States share their codes with countries, but not the names. */
function createLocalSearch(typed: string, locale: string) {
    const names = new Intl.DisplayNames(locale, {type: 'region'});
    return ({value, text}: CountryOption) => ENGLISH_NAMES[value] === text && foldText(names.of(value) ?? '').startsWith(foldText(typed));
}

/**
 * The countries, or states, that fit a search: first the one with that very code, then names that begin with it. Most languages list countries
 * by their English names, so they are found by those of the user's language too.
 */
export function searchCountryOptions(searchText: string, options: CountryOption[], locale: string): CountryOption[] {
    if (!searchText.trim()) {
        return options;
    }
    const query = StringUtils.sanitizeString(searchText);
    const typed = searchText.trim().toLowerCase();
    const isNamedSo = createLocalSearch(typed, locale);
    const matches = options.filter((option) => (query && option.searchValue.includes(query)) || isNamedSo(option));
    const sorted = moveAhead(matches, ({searchValue}) => searchValue.slice(CODE_LENGTH).startsWith(query));
    return typed === query
        ? moveAhead(sorted, ({value}) => value.toLowerCase() === query)
        : moveAhead(sorted, ({text}) => text.toLowerCase().includes(typed));
}

/** Old addresses name the country where newer ones have its code. */
export function normalizeCountryCode<Address extends {country?: string}>(address: Address): Address {
    const code = Object.entries(ALL_COUNTRIES).find(([, name]) => name === address.country)?.[0];
    return code ? {...address, country: code} : address;
}
