import CONST from '@src/constants/CONST';

type Country = keyof typeof CONST.ALL_COUNTRIES;

const COUNTRIES: Partial<Record<string, readonly Country[]>> = {
    USD: ['US'],
    AUD: ['AU'],
    CAD: ['CA'],
    GBP: ['GB'],
    EUR: Object.keys(CONST.ALL_EUROPEAN_UNION_COUNTRIES) as Country[],
};

/** Where a business can hold an account in a currency. */
export const getAccountCountries = (currency: string) => COUNTRIES[currency] ?? [];
