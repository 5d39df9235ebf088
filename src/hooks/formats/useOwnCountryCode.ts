import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getDeviceCountryCode} from '@src/libs/formats/PhoneNumber';

/** The calling code of numbers that the user types without one. */
export function useOwnCountryCode(): number {
    const [countryCode = getDeviceCountryCode()] = useLodex(LODEXKEYS.COUNTRY_CODE);
    return countryCode;
}
