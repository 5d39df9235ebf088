/*
 * Takes a workspace's bank account from company details to review, and switches on global
 * reimbursements for an existing dollar account. The company and owner steps check their input and
 * save a part of `corpay` in the set-up. `finishOnboarding` reads those parts back, together with
 * `hasAllSigners` from the signer step, and refuses while one is missing. It then moves the
 * account to `VERIFYING` and records the time from which the review is counted.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {refuse} from '../../../access';
import type {Call} from '../../../Command';
import {textOf} from '../../../store/records';
import {bankAccountsOf} from '../accounts';
import {saveSetup, showSetup} from '../setup';
import {inputsOf, openApplication, picked, required, requireAgreements, requireDocuments} from './application';
import {announceReview} from './review';

const {STATE, TYPE} = CONST.BANK_ACCOUNT;
const {PREFIX} = CONST.NON_USD_BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.BENEFICIAL_OWNER_DATA;

/**
 * Pairs each input field with the name of the picklist that its answer belongs to. The names are
 * keys of `PICKLISTS`, so the two have to change together.
 */
const BUSINESS_LISTS = {
    applicantTypeId: 'ApplicantType',
    natureOfBusiness: 'NatureOfBusiness',
    annualVolume: 'AnnualVolumeRange',
    tradeVolume: 'TradeVolumeRange',
} as const;

export function saveCompany(call: Call<'bankAccountID' | 'inputs'>) {
    const {policyID, achData} = openApplication(call);
    const inputs = inputsOf(call);
    const isCanadian = achData.country === CONST.COUNTRY.CA;
    // Website and state may stay empty in general. For Canada they are required, and the later
    // spread replaces the lenient values; Canada is also not asked for `businessType`.
    const corpay = {
        websiteUrl: textOf(inputs.websiteUrl),
        companyState: textOf(inputs.companyState),
        companyCountryCode: achData.country,
        ...required(inputs, 'companyName', 'companyStreet', 'companyCity', 'companyPostalCode'),
        ...required(
            inputs,
            'businessContactNumber',
            'businessConfirmationEmail',
            'businessRegistrationIncorporationNumber',
            'taxIDEINNumber',
        ),
        ...(isCanadian && required(inputs, 'websiteUrl', 'companyState')),
        ...picked(inputs, isCanadian ? BUSINESS_LISTS : {...BUSINESS_LISTS, businessType: 'BusinessType'}),
    };
    saveSetup(call, policyID, {achData: {corpay}});
    return showSetup(call, policyID);
}

/** The owners are checked, and only the fact that there are any is kept. */
export function saveOwners(call: Call<string>) {
    const {policyID, achData} = openApplication(call);
    const inputs = inputsOf(call);
    const shares = call.list('beneficialOwnerIDs').map((ownerID) => {
        const idOf = (field: string) => `${PREFIX}_${ownerID}_${field}`;
        const country = inputs[idOf('country')];
        // A pound account asks for more papers from an owner who lives outside Britain, on top of
        // what the currency or country asks of everybody.
        const isForeignToBritain = achData.currency === 'GBP' && country !== 'GB';
        const fields = ['fullName', 'residentialAddress', 'dob', 'country', ...(country === CONST.COUNTRY.US ? ['ssnLast4'] : [])];
        required(inputs, ...fields.map(idOf));
        // A euro account in Italy, for example, needs `proofOfOwnership`, `addressProof` and
        // `codiceFiscale`, but not `copyOfID`.
        requireDocuments(call, {
            [idOf('proofOfOwnership')]: achData.currency !== 'GBP' || isForeignToBritain,
            [idOf('copyOfID')]: isForeignToBritain,
            [idOf('addressProof')]: achData.currency === 'EUR' || isForeignToBritain,
            [idOf('codiceFiscale')]: achData.country === 'IT',
        });
        // Shares are counted in whole hundredths of a percent, so fractions add up exactly: three
        // owners of 33.33 give 3333 each and 9999 together, within the limit of 10000. A share
        // that is no number becomes NaN and fails the check below.
        return Math.round(Number(inputs[idOf('ownershipPercentage')]) * 100);
    });
    const anyIndividualOwn25PercentOrMore = shares.length > 0;
    const addsUp = shares.every((share) => share >= 0) && shares.reduce((sum, share) => sum + share, 0) <= 100 * 100;
    // The flag must be a real boolean that agrees with the list. With no owners listed the sum is
    // 0 and only `false` passes.
    if (!addsUp || inputs.anyIndividualOwn25PercentOrMore !== anyIndividualOwn25PercentOrMore) {
        refuse('The owners and their shares do not add up');
    }
    saveSetup(call, policyID, {achData: {corpay: {anyIndividualOwn25PercentOrMore}}});
    return showSetup(call, policyID);
}

export function finishOnboarding(call: Call<string>) {
    const {policyID, achData} = openApplication(call);
    const {companyName, anyIndividualOwn25PercentOrMore, hasAllSigners} = achData.corpay ?? {};
    // `false` is a finished answer about the owners, so only `undefined` counts as a step not
    // done.
    if (!companyName || anyIndividualOwn25PercentOrMore === undefined || !hasAllSigners) {
        refuse('A step before this one is not done');
    }
    requireAgreements(call, achData.currency);
    announceReview(call, saveSetup(call, policyID, {achData: {state: STATE.VERIFYING}, submittedAt: Date.now()}));
    return showSetup(call, policyID);
}

export function enableGlobalReimbursements(call: Call<string>) {
    const {service, change, accountID, text} = call;
    const {type, state, additionalData} = bankAccountsOf(service.world, accountID)[text('bankAccountID')]?.accountData ?? {};
    // An account that the caller does not have yields no type and is refused here too. One without
    // a currency counts as a dollar account.
    if (type !== TYPE.BUSINESS || state !== STATE.OPEN || (additionalData?.currency ?? CONST.CURRENCY.USD) !== CONST.CURRENCY.USD) {
        refuse('Not an open business account in US dollars');
    }
    // These calls serve as checks; what they return is not kept. Only the flag below is stored.
    required(inputsOf(call), 'businessRegistrationIncorporationNumber');
    picked(inputsOf(call), BUSINESS_LISTS);
    requireAgreements(call, CONST.CURRENCY.USD);
    change.mergeOwn(accountID, LODEXKEYS.BANK_ACCOUNT_LIST, {
        [text('bankAccountID')]: {accountData: {additionalData: {hasGlobalReimbursements: true}}},
    });
}
