import CONST from '@src/constants/CONST';

const {COUNTRY, CURRENCY} = CONST;

/** Which documents a signer must hand in, by the account's currency and the company's country. */
export function getNeededDocumentsStatusForSignerInfo(currency: string, country: string) {
    const isAustralian = country === COUNTRY.AU;
    return {
        isProofOfDirectorsNeeded: isAustralian || country === COUNTRY.CA,
        isCopyOfIDNeeded: isAustralian || currency === CURRENCY.EUR || currency === CURRENCY.GBP,
        isAddressProofNeeded: isAustralian || currency === CURRENCY.EUR || country === COUNTRY.GB,
        isCodiceFiscaleNeeded: country === COUNTRY.IT,
        isPRDAndFSGNeeded: isAustralian,
    };
}
