import type {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {ALL_EUROPEAN_UNION_COUNTRIES} from '@src/constants/const/countries';

type Country = keyof typeof ALL_COUNTRIES;

const COUNTRIES: Partial<Record<string, readonly Country[]>> = {
    USD: ['US'],
    AUD: ['AU'],
    CAD: ['CA'],
    GBP: ['GB'],
    EUR: Object.keys(ALL_EUROPEAN_UNION_COUNTRIES) as Country[],
};

/** Where a business can hold an account in a currency. */
export const getAccountCountries = (currency: string) => COUNTRIES[currency] ?? [];
