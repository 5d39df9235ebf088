/** What the issuer must know of a holder before a card is sent. */
import CONST from '@src/constants/CONST';
import type LODEXKEYS from '@src/constants/LODEXKEYS';
import {normalizeCountryCode} from '@src/libs/formats/countries';
import {appendCountryCode} from '@src/libs/people/LoginUtils';
import {pickCurrentAddress} from '@src/libs/people/PersonalDetailsUtils';
import {isValidPhoneNumber} from '@src/libs/validation/contactChecks';
import {isValidPastDate, meetsMinimumAgeForPayment} from '@src/libs/validation/ValidationChecks';
import type {Card} from '@src/types/lodex/cards/Card';
import type {FormInputs} from '@src/types/lodex/FormInputs';
import type {PrivatePersonalDetails} from '@src/types/lodex/people/PersonalDetails';

const {MAPPING} = CONST.MISSING_PERSONAL_DETAILS_INDEXES;

export type CardHolderValues = FormInputs[typeof LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM];

export const awaitsShippingDetails = (card: Pick<Card, 'state'> | undefined) => card?.state === CONST.TALLIVO_CARD.STATE.STATE_NOT_ISSUED;

export function lacksCardHolderDetails(details: PrivatePersonalDetails | undefined): boolean {
    const {legalFirstName, legalLastName, dob, phoneNumber} = details ?? {};
    // An empty string counts as missing, as does an address without a street; city, zip and
    // country are not looked at.
    return ![legalFirstName, legalLastName, dob, phoneNumber, pickCurrentAddress(details)?.street].every(Boolean);
}

/** What has been typed, else what is on record. */
export function getSubstepValues(details: PrivatePersonalDetails | undefined, draft: Partial<CardHolderValues> = {}): CardHolderValues {
    const address = pickCurrentAddress(details);
    // The record keeps the street's lines in one string, split at line breaks. Anything after the
    // second is dropped: "One\nTwo\nThree" gives "One" and "Two".
    const [line1, line2] = address?.street?.split('\n') ?? [];
    // `??` falls back only on undefined or null, so a field that was cleared to an empty string
    // stays empty instead of springing back to the record. The finished values pass through
    // normalizeCountryCode, so a recorded "Albania" becomes "AL".
    return normalizeCountryCode({
        legalFirstName: draft.legalFirstName ?? details?.legalFirstName ?? '',
        legalLastName: draft.legalLastName ?? details?.legalLastName ?? '',
        dob: draft.dob ?? details?.dob ?? '',
        phoneNumber: draft.phoneNumber ?? details?.phoneNumber ?? '',
        addressLine1: draft.addressLine1 ?? line1 ?? '',
        addressLine2: draft.addressLine2 ?? line2 ?? '',
        city: draft.city ?? address?.city ?? '',
        state: draft.state ?? address?.state ?? '',
        zipPostCode: draft.zipPostCode ?? address?.zip ?? '',
        country: draft.country ?? address?.country ?? '',
    });
}

/**
 * Rows stand in the order of the steps, since getInitialSubstep stops at the first with a gap.
 * `addressLine2` is absent because it may stay empty.
 */
const NEEDED: ReadonlyArray<[step: number, fields: ReadonlyArray<keyof CardHolderValues>]> = [
    [MAPPING.LEGAL_NAME, ['legalFirstName', 'legalLastName']],
    [MAPPING.DATE_OF_BIRTH, ['dob']],
    [MAPPING.ADDRESS, ['addressLine1', 'city', 'state', 'zipPostCode', 'country']],
    [MAPPING.PHONE_NUMBER, ['phoneNumber']],
];

/** A birthday and a phone number reach the draft while they are typed, so half of one counts as none. */
export function getInitialSubstep(values: CardHolderValues, countryCode: number) {
    const {dob, phoneNumber} = values;
    // The checks come after the spread so that their booleans replace the raw text. With country
    // code 1, "2015550123" passes and "20155" does not, which opens the phone step.
    const given = {
        ...values,
        dob: isValidPastDate(dob) && meetsMinimumAgeForPayment(dob),
        phoneNumber: isValidPhoneNumber(appendCountryCode(phoneNumber, countryCode)),
    };
    // `??` is needed here because the name step is 0, which `||` would pass over.
    return NEEDED.find(([, fields]) => fields.some((field) => !given[field]))?.[0] ?? MAPPING.CONFIRM;
}

/** On one line, without the parts that are empty. */
export const formatHolderAddress = ({addressLine1, addressLine2, city, state, zipPostCode, country}: CardHolderValues) =>
    [addressLine1, addressLine2, city, state, zipPostCode.toUpperCase(), country].filter(Boolean).join(', ');
