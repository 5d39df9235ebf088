import {STATES} from '@commonkit/STATES';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {useLocalize} from '@src/hooks/useLocalize';

const COUNTRY_CODES = Object.keys(ALL_COUNTRIES) as Array<keyof typeof ALL_COUNTRIES>;
const STATE_CODES = Object.keys(STATES) as Array<keyof typeof STATES>;

/** The names of all countries, and of the states of the USA, by their codes. */
export function usePlaceNames(): Record<'countries' | 'states', Record<string, string>> {
    const {translate} = useLocalize();
    return {
        countries: Object.fromEntries(COUNTRY_CODES.map((code) => [code, translate(`allCountries.${code}`)])),
        states: Object.fromEntries(STATE_CODES.map((code) => [code, translate(`allStates.${code}.stateName`)])),
    };
}
