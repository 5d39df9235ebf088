import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {normalizeCountryCode} from '@src/libs/formats/countries';
import {pickCurrentAddress} from '@src/libs/people/PersonalDetailsUtils';

type Detail = 'firstName' | 'lastName' | 'fullName' | 'dob' | 'phoneNumber' | 'street' | 'city' | 'state' | 'zipCode' | 'country';

/**
 * What the user has said about themselves in their profile, under the IDs of a payment form's inputs. A form that asks for no country takes
 * addresses of a given one only.
 */
export function useProfileAnswers(ids: Partial<Record<Detail, string>>, country: string = CONST.COUNTRY.US): Record<string, string> {
    const [details] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const address = normalizeCountryCode(pickCurrentAddress(details) ?? {});
    const {legalFirstName, legalLastName, dob, phoneNumber} = details ?? {};
    const known: Partial<Record<string, string>> = {
        firstName: legalFirstName,
        lastName: legalLastName,
        fullName: Str.joinNames(legalFirstName, legalLastName),
        dob,
        phoneNumber,
        ...((ids.country || address.country === country) && {
            street: address.street?.split('\n').filter(Boolean).join(', '),
            city: address.city,
            state: address.state,
            zipCode: address.zip,
            country: address.country,
        }),
    };
    return Object.fromEntries(Object.entries(ids).map(([detail, id]) => [id, known[detail] ?? '']));
}
