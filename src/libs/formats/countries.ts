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

/** The country whose rules hold for bank accounts in a currency; empty where there are none. @public */
export function getCountryCodeForCurrency(currency: string): string {
    return COUNTRY_OF_CURRENCY[currency] ?? '';
}

function moveAhead(options: CountryOption[], isAhead: (option: CountryOption) => boolean): CountryOption[] {
    return [...options.filter(isAhead), ...options.filter((option) => !isAhead(option))];
}

/** The countries that fit a search: first the one with that very code, then names that begin with it. */
export function searchCountryOptions(searchText: string, options: CountryOption[]): CountryOption[] {
    if (!searchText.trim()) {
        return options;
    }
    const query = StringUtils.sanitizeString(searchText);
    if (!query) {
        return [];
    }
    const matches = options.filter(({searchValue}) => searchValue.includes(query));
    const sorted = moveAhead(matches, ({searchValue}) => searchValue.slice(CODE_LENGTH).startsWith(query));
    const typed = searchText.trim().toLowerCase();
    return typed === query
        ? moveAhead(sorted, ({value}) => value.toLowerCase() === query)
        : moveAhead(sorted, ({text}) => text.toLowerCase().includes(typed));
}

/** Old addresses name the country where newer ones have its code. */
export function normalizeCountryCode<Address extends {country?: string}>(address: Address): Address {
    const code = Object.entries(ALL_COUNTRIES).find(([, name]) => name === address.country)?.[0];
    return code ? {...address, country: code} : address;
}
