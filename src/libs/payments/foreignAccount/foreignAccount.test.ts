/*
 * Covers the country and currency rules for owners, the reshaping of flat form drafts into what is
 * sent for owners and signers, the prefilled bank fields, and the tax number check. The drafts are
 * plain objects keyed by input ID, with the owner's key in the middle of the ID for owners.
 * Everything is called through the folder's index except the tax number check, which comes from
 * the validation library.
 */
import {expect, test} from 'vitest';
import {isValidTaxNumber} from '@src/libs/validation/registrationNumbers';
import {
    canAddOwner,
    getBankInfoStepValues,
    getNeededDocumentsStatusForBeneficialOwner,
    getOwnerDetailsAndOwnerFiles,
    getSignerDetailsAndSignerFiles,
} from '.';

const [first, second] = [new File(['1'], 'first.pdf'), new File(['2'], 'second.pdf')];

// In the euro rows the first two documents are asked for wherever the owner lives, and an Italian
// company adds the third. The two GBP rows differ only in the owner's country, which alone
// switches all the documents on or off.
test.each([
    ['EUR', 'DE', 'US', ['isProofOfOwnershipNeeded', 'isProofOfAddressNeeded']],
    ['EUR', 'IT', 'IT', ['isProofOfOwnershipNeeded', 'isProofOfAddressNeeded', 'isCodiceFiscaleNeeded']],
    ['CAD', 'CA', 'CA', ['isProofOfOwnershipNeeded']],
    ['GBP', 'GB', 'FR', ['isProofOfOwnershipNeeded', 'isCopyOfIDNeeded', 'isProofOfAddressNeeded']],
    ['GBP', 'GB', 'GB', []],
])('a %s company in %s needs of an owner in %s: %j', (currency, country, ownerCountry, needed) => {
    const needs = Object.entries(getNeededDocumentsStatusForBeneficialOwner(currency, country, ownerCountry));
    // The names are compared as an ordered array, so the expected lists must follow the key order
    // of the returned object.
    expect(needs.flatMap(([name, isNeeded]) => (isNeeded ? [name] : []))).toEqual(needed);
});

test('only listed owners are sent, with joined texts, one file a document, and no SSN from abroad', () => {
    // Owner a has no first name and no state, so the joined texts must show no stray space or
    // comma. Owner b has no name or address, so those entries must be absent and not empty. The
    // owner "gone" still has an answer in the draft, but its key isn't passed in.
    const draft = {
        beneficialOwner_a_lastName: 'Roy',
        beneficialOwner_a_street: '1 Rue Haute',
        beneficialOwner_a_city: 'Lyon',
        beneficialOwner_a_zipCode: '69001',
        beneficialOwner_a_country: 'FR',
        beneficialOwner_a_ssnLast4: '1234',
        beneficialOwner_a_copyOfID: [first, second],
        beneficialOwner_b_country: 'US',
        beneficialOwner_b_ssnLast4: '5678',
        beneficialOwner_gone_lastName: 'Gone',
    };
    const {ownerDetails, ownerFiles} = getOwnerDetailsAndOwnerFiles(['a', 'b'], draft);
    expect(ownerDetails).toEqual({
        beneficialOwner_a_fullName: 'Roy',
        beneficialOwner_a_residentialAddress: '1 Rue Haute, Lyon, 69001',
        beneficialOwner_a_country: 'FR',
        beneficialOwner_b_country: 'US',
        beneficialOwner_b_ssnLast4: '5678',
    });
    expect(Object.entries(ownerFiles).map(([id, {name}]) => [id, name])).toEqual([['beneficialOwner_a_copyOfID', 'first.pdf']]);
});

// 50 + 25 leaves exactly 25, which is still enough; 50 + 25.5 leaves 24.5, which is not. Four
// owners of 5 hold only 20 together, but four is already the highest number of owners.
test.each([
    [['50', '25'], true],
    [['50', '25.5'], false],
    [['5', '5', '5', '5'], false],
])('beside shares of %j there is room for another owner: %s', (shares, hasRoom) => {
    const draft = Object.fromEntries(shares.map((share, key) => [`beneficialOwner_${key}_ownershipPercentage`, share]));
    expect(canAddOwner(Object.keys(shares), draft)).toBe(hasRoom);
});

test("a signer's address goes as one line, without the country", () => {
    // The city is left out to show that the address closes up around it. The nationality is in the
    // draft but must not come back.
    const draft = {signer_street: '1 Bay St', signer_state: 'ON', signer_zipCode: 'M5J 2N8', signer_nationality: 'CA'};
    expect(getSignerDetailsAndSignerFiles(draft, '').signerDetails).toEqual({
        signerEmail: '',
        signerCompleteResidentialAddress: '1 Bay St, ON, M5J 2N8',
    });
});

test("a bank field shows what was typed, even nothing, and else the service's value under its other name", () => {
    // The expected values show the pairs: the SWIFT code is read from routingNumber, the holder's
    // name from addressName, and the country from the nested corpay record. The city typed as an
    // empty text wins over "Bonn".
    const achData = {routingNumber: 'COBADEFF', addressName: 'Pine', addressCity: 'Bonn', corpay: {accountHolderCountry: 'DE'}};
    const ids = ['swiftBicCode', 'accountHolderName', 'accountHolderCity', 'accountHolderCountry', 'bankName'];
    const values = getBankInfoStepValues(Object.fromEntries(ids.map((id) => [id, id])), {accountHolderCity: ''}, {achData});
    expect(Object.values(values)).toEqual(['COBADEFF', 'Pine', '', 'DE', '']);
});

// The two Australian numbers differ only in their last digit, so counting digits would not tell
// them apart. The British one passes with its prefix and spaces.
test.each([
    ['GB', 'GB 123 4567 89', '1234567'],
    ['AU', '51 824 753 556', '51 824 753 557'],
    ['CA', '123456789RT0001', '12345'],
    ['NL', 'NL123456789B01', 'NLABCDEFGHI'],
])('a tax number in %s may be %s, but not %s', (country, right, wrong) => {
    expect([isValidTaxNumber(right, country), isValidTaxNumber(wrong, country)]).toEqual([true, false]);
});
