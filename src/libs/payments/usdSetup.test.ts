/*
 * Checks the rules behind setting up a bank account: which step an address may open, how typed
 * amounts and company fields are normalised, how saved owners are read back, how industries are
 * searched and which documents a signer needs. The tests call the functions directly with plain
 * values, and none relies on another having run.
 */
import {expect, test} from 'vitest';
import {getDefaultCompanyWebsite} from './BankAccountSetupUtils';
import {findIndustries, loadIndustryTitles} from './findIndustries';
import {getNeededDocumentsStatusForSignerInfo} from './getNeededDocumentsStatusForSignerInfo';
import {getStepToOpenFromRouteParams} from './ReimbursementAccountStepUtils';
import {getCompanyParameters, getSavedOwnerValues, getValuesForBeneficialOwner, readTestAmount} from './usdAnswers';
import {limitStep} from './usdSteps';

const AT_COMPANY = {bankAccountID: 1, state: 'SETUP', currentStep: 'CompanyStep', isOnfidoSetupComplete: true} as const;

// A step past the furthest one reached is cut back to it: "validate" at the company step gives
// CompanyStep, and "contract" without a bankAccountID gives BankAccountStep. Plain objects inherit
// "constructor", so a bare lookup by that name would find a function instead of nothing.
test.each([
    ['new', AT_COMPANY, 'CountryStep'],
    ['personal-information', AT_COMPANY, 'RequestorStep'],
    ['validate', AT_COMPANY, 'CompanyStep'],
    ['company', {...AT_COMPANY, isOnfidoSetupComplete: false}, 'RequestorStep'],
    ['beneficial-owners', {...AT_COMPANY, currentStep: 'ACHContractStep', firstName: 'Ilse'}, 'BeneficialOwnersStep'],
    ['beneficial-owners', {...AT_COMPANY, currentStep: 'ACHContractStep'}, 'RequestorStep'],
    ['contract', {state: 'SETUP'}, 'BankAccountStep'],
    ['personal-information', {...AT_COMPANY, state: 'PENDING'}, 'ValidationStep'],
    ['company', {...AT_COMPANY, state: 'PENDING'}, 'CompanyStep'],
    ['constructor', AT_COMPANY, ''],
    [undefined, AT_COMPANY, ''],
] as const)('an address that names %s, with %j, opens %s', (stepToOpen, achData, expected) => {
    const step = getStepToOpenFromRouteParams({params: {stepToOpen}}, false);
    expect(step && limitStep(step, achData)).toBe(expected);
});

// The separator must be the given one: "0,9" is 0.9 with a comma but undefined with a point.
// Surplus decimals are refused, not rounded.
test.each([
    ['1.51', '.', 2, '1.51'],
    ['0,9', ',', 2, '0.9'],
    ['0,9', '.', 2, undefined],
    ['1.511', '.', 2, undefined],
    ['1.5', '.', 0, undefined],
    ['123456789', '.', 2, undefined],
    ['-.', '.', 2, undefined],
])('the test amount %s, where the separator is %s and there are %i decimals, is %s', (text, separator, decimals, expected) => {
    expect(readTestAmount(text, separator, decimals)).toBe(expected);
});

test.each([
    ['ilse@harborandpine.studio', 'https://www.harborandpine.studio'],
    ['+4791234501@tallivo.sms', ''],
])('whoever signs in as %s is offered the website "%s"', (email, website) => {
    expect(getDefaultCompanyWebsite({email}, undefined, true)).toBe(website);
});

test('a company is sent with bare digits, and without a website that is none', () => {
    // The country's 1 goes along with the punctuation, which leaves ten digits. To toEqual, a key
    // that holds undefined equals a missing one.
    expect(getCompanyParameters({companyTaxID: '12-3456789', companyPhone: '+1 (503) 226-1211', website: 'no site'})).toEqual({
        companyTaxID: '123456789',
        companyPhone: '5032261211',
    });
});

test('owners that the service knows are found again, each under their own ID', () => {
    const values = getSavedOwnerValues([
        {key: 'a', firstName: 'Ann', ssnLast4: 4821},
        {key: 'b', firstName: 'Bo'},
    ]);
    expect(getValuesForBeneficialOwner('a', values)).toMatchObject({firstName: 'Ann', ssnLast4: '4821', city: ''});
    expect(getValuesForBeneficialOwner('b', values)).toMatchObject({firstName: 'Bo', ssnLast4: ''});
});

test('every industry is reached by choosing from the top, and found by digits or words', async () => {
    const titles = await loadIndustryTitles();
    const below = (code: string) => findIndustries(titles, code, true);
    // The empty code gives the top level, and each flatMap goes one level down. Since below takes
    // one argument, the index that flatMap also passes never reaches findIndustries.
    expect(below('').flatMap(below).flatMap(below)).toHaveLength(1057);
    expect(below('541430')).toEqual([]);
    expect(findIndustries(titles, '5414', false)).toEqual(['541410', '541420', '541430', '541490']);
    expect(findIndustries(titles, 'Graphic design', false)).toEqual(['541430']);
});

test.each([
    ['USD', 'AU', ['isProofOfDirectorsNeeded', 'isCopyOfIDNeeded', 'isAddressProofNeeded', 'isPRDAndFSGNeeded']],
    ['EUR', 'IT', ['isCopyOfIDNeeded', 'isAddressProofNeeded', 'isCodiceFiscaleNeeded']],
    ['CAD', 'CA', ['isProofOfDirectorsNeeded']],
])('a signer paid in %s in %s needs %j', (currency, country, expected) => {
    const needed = Object.entries(getNeededDocumentsStatusForSignerInfo(currency, country)).filter(([, isNeeded]) => isNeeded);
    // The order counts here: expected names must follow the key order of the returned object.
    expect(needed.map(([name]) => name)).toEqual(expected);
});
