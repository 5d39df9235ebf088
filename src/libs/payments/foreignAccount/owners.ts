/*
 * Turns the flat draft of the beneficial owners step into values per owner, a list of needed
 * documents, and the details and files to send. Each answer sits under an ID built from a prefix,
 * the owner's key and the field, so every read here goes through getOwnerInputID. The caller holds
 * the list of owner keys, and only owners on that list are counted or sent, whatever else the
 * draft still contains. Reading through the helpers in values turns a missing or wrongly typed
 * answer into an empty text or an empty list.
 */
import CONST from '@src/constants/CONST';
import {getFirstFiles, joinTexts, readFiles, readText} from './values';
import type {Values} from './values';

const {BENEFICIAL_OWNER_DATA: DATA} = CONST.NON_USD_BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP;
const {COUNTRY, CURRENCY} = CONST;

/** From this percentage on, an owner must be named. */
const LEAST_SHARE = 25;

/**
 * The key "a" and the field "lastName" give "beneficialOwner_a_lastName". Changing this pattern
 * would cut off answers already saved in a draft.
 */
export const getOwnerInputID = (ownerKey: string, field: string) => `${DATA.PREFIX}_${ownerKey}_${field}`;

export function getValuesForBeneficialOwner(ownerKey: string, draft: Values) {
    const text = (field: string) => readText(draft, getOwnerInputID(ownerKey, field));
    const files = (field: string) => readFiles(draft, getOwnerInputID(ownerKey, field));
    return {
        firstName: text(DATA.FIRST_NAME),
        lastName: text(DATA.LAST_NAME),
        ownershipPercentage: text(DATA.OWNERSHIP_PERCENTAGE),
        dob: text(DATA.DOB),
        ssnLast4: text(DATA.SSN_LAST_4),
        street: text(DATA.STREET),
        city: text(DATA.CITY),
        state: text(DATA.STATE),
        zipCode: text(DATA.ZIP_CODE),
        country: text(DATA.COUNTRY),
        proofOfOwnership: files(DATA.PROOF_OF_OWNERSHIP),
        copyOfID: files(DATA.COPY_OF_ID),
        addressProof: files(DATA.ADDRESS_PROOF),
        codiceFiscale: files(DATA.CODICE_FISCALE),
    };
}

/**
 * The fiscal code depends on the company's country and not on the owner's, while the other three
 * depend on the currency and, for GBP, on where the owner lives. An owner without a country yet
 * counts as living outside Britain.
 */
export function getNeededDocumentsStatusForBeneficialOwner(currency: string, companyCountry: string, ownerCountry: string) {
    const isForeignToBritain = currency === CURRENCY.GBP && ownerCountry !== COUNTRY.GB;
    return {
        isProofOfOwnershipNeeded: currency === CURRENCY.EUR || currency === CURRENCY.AUD || currency === CURRENCY.CAD || isForeignToBritain,
        isCopyOfIDNeeded: isForeignToBritain,
        isProofOfAddressNeeded: currency === CURRENCY.EUR || isForeignToBritain,
        isCodiceFiscaleNeeded: companyCountry === COUNTRY.IT,
    };
}

/** The percentage of each owner. */
export const getShares = (ownerKeys: readonly string[], draft: Values): Record<string, number> =>
    Object.fromEntries(ownerKeys.map((key) => [key, Number(getValuesForBeneficialOwner(key, draft).ownershipPercentage) || 0]));

/** Whether the owners so far leave room for one more who would have to be named. */
export function canAddOwner(ownerKeys: readonly string[], draft: Values): boolean {
    // A share that is blank or not a number counts as 0, so an unfinished owner doesn't block
    // adding another through the total, only through the count.
    const total = Object.values(getShares(ownerKeys, draft)).reduce((sum, share) => sum + share, 0);
    // 100 / 25 allows at most four owners, and the total may be at most 75, so that a further 25
    // still fits.
    return ownerKeys.length < 100 / LEAST_SHARE && total <= 100 - LEAST_SHARE;
}

/** The owners as the provider wants them. Digits of a social security number go only for those who live in the United States. */
export function getOwnerDetailsAndOwnerFiles(ownerKeys: readonly string[], draft: Values) {
    const details = ownerKeys.flatMap((key) => {
        const idOf = (field: string) => getOwnerInputID(key, field);
        // A country not yet chosen reads as an empty text, so the digits are then held back too.
        const isInUS = readText(draft, idOf(DATA.COUNTRY)) === COUNTRY.US;
        const plain = [DATA.OWNERSHIP_PERCENTAGE, DATA.DOB, DATA.COUNTRY, ...(isInUS ? [DATA.SSN_LAST_4] : [])].map(idOf);
        return [
            [idOf(DATA.FULL_NAME), joinTexts(draft, [DATA.FIRST_NAME, DATA.LAST_NAME].map(idOf), ' ')] as const,
            [
                idOf(DATA.RESIDENTIAL_ADDRESS),
                joinTexts(draft, [DATA.STREET, DATA.CITY, DATA.STATE, DATA.ZIP_CODE].map(idOf), ', '),
            ] as const,
            ...plain.map((inputID) => [inputID, readText(draft, inputID)] as const),
        ];
    });
    const documents = [DATA.PROOF_OF_OWNERSHIP, DATA.COPY_OF_ID, DATA.ADDRESS_PROOF, DATA.CODICE_FISCALE];
    // Empty texts are dropped here, so an unanswered field is absent from the result. Files need
    // no such filter, since getFirstFiles adds no entry for an input without files.
    return {
        ownerDetails: Object.fromEntries(details.filter(([, value]) => !!value)),
        ownerFiles: getFirstFiles(
            draft,
            ownerKeys.flatMap((key) => documents.map((field) => getOwnerInputID(key, field))),
        ),
    };
}
