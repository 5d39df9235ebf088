/*
 * Turns the bank fields that a client sends into a personal account or into the set-up of a
 * workspace's account. Both ways read the input through `readAccount`, which looks up the form for
 * the country and currency, has the answers checked against it and tidies the numbers. A personal
 * account is added at once and can then be named as the one that receives a workspace's invoices.
 * A business account is only begun here: it is saved as a set-up, which the onboarding steps
 * complete.
 */
import {pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import type {ACHData} from '@src/types/lodex/payments/BankAccount';
import {refuse} from '../../../access';
import {policyOf} from '../../../books';
import {timeNow} from '../../../store/clock';
import type {Call} from '../../../Command';
import {fieldsAt, textOf} from '../../../store/records';
import {addPersonalAccount, bankAccountsOf, mask, newMethodID} from '../accounts';
import {receiveInvoices} from '../invoiceBalance';
import {endSetup, saveSetup, setupOf, showSetup} from '../setup';
import {answersTo, bankFieldsFor} from './bankFields';

const {STATE} = CONST.BANK_ACCOUNT;
const {ACCOUNT_TYPE_KEY, ACCOUNT_HOLDER_COUNTRY_KEY} = CONST.CORPAY_FIELDS;

/**
 * Gives one spelling to numbers typed in groups: 'de89 3704-0044' becomes 'DE8937040044'. A
 * missing number becomes an empty string.
 */
const compact = (number = '') => number.replaceAll(/[ -]/g, '').toUpperCase();

/** A number that comes back masked, as the client got it, stays as it is. */
function readAccount({json}: Call<'inputs'>, isBusiness: boolean, known?: ACHData) {
    const inputs = fieldsAt(json('inputs'));
    const {
        formFields,
        bankCountry: country,
        bankCurrency: currency,
    } = bankFieldsFor(textOf(inputs.country), textOf(inputs.currency), isBusiness);
    // The country must match too, so a masked number is not carried over to a bank elsewhere. When
    // it is kept, its field is left out of the form below, because the mask is not an answer to be
    // checked as a number.
    const keptNumber = known?.country === country && known.accountNumber === inputs.accountNumber ? known.accountNumber : undefined;
    const answers = answersTo(keptNumber ? formFields.filter(({id}) => id !== 'accountNumber') : formFields, inputs);
    const [accountNumber, routingNumber] = [
        keptNumber ?? compact(answers.accountNumber),
        compact(answers.routingCode ?? answers.swiftBicCode),
    ];
    return {answers, accountNumber, routingNumber, country, currency};
}

export function createPersonalAccount(call: Call<'inputs' | 'invoicesPolicyID' | 'isSavings'>) {
    const {answers, accountNumber, routingNumber, country, currency} = readAccount(call, false);
    const known = Object.values(bankAccountsOf(call.service.world, call.accountID)).map(({accountData}) => accountData);
    // The numbers on record are compared in masked form, so the new one is masked first. The
    // routing number has to match as well before the account counts as a duplicate.
    if (known.some((account) => account?.routingNumber === routingNumber && account.accountNumber === mask(accountNumber))) {
        refuse('This bank account has been added already');
    }
    const additionalData = {bankName: answers.bankName, country, currency, fieldsType: 'international'} as const;
    const data = {accountNumber, routingNumber, addressName: answers.accountHolderName, allowDebit: false, additionalData};
    const methodID = addPersonalAccount(call, call.accountID, data, call.text('isSavings') === 'true');
    receiveInvoices(call, call.text('invoicesPolicyID'), methodID);
}

/** Begins a workspace's account, or corrects the one that was begun. In another country, or by another admin, all begins anew. */
export function createBusinessAccount(call: Call<'inputs' | 'policyID'>) {
    const {service, accountID, text} = call;
    const policyID = text('policyID');
    const {achData: known, holderID} = setupOf(service.world, policyID);
    const {answers, accountNumber, routingNumber, country, currency} = readAccount(call, true, known);
    if (known.state !== STATE.SETUP) {
        refuse('This workspace has a bank account already');
    }
    // US dollars are ruled out even if the list of currencies has them. The next check also wants
    // the currency to be the workspace's own output currency.
    const isServed = currency !== CONST.CURRENCY.USD && CONST.DIRECT_REIMBURSEMENT_CURRENCIES.some((code) => code === currency);
    if (!isServed || currency !== policyOf(service.world, policyID)?.outputCurrency) {
        refuse('Not a currency that this workspace can pay in');
    }
    // Both must hold. A German account begun by one admin is corrected if the same admin sends
    // German details again; French details, or another admin, end the old set-up before the new
    // one is saved.
    const isCorrection = known.country === country && holderID === accountID;
    if (!isCorrection) {
        endSetup(call, policyID);
    }
    // A correction leaves out `bankAccountID` and `created`, so the begun account keeps its
    // identity and its time of creation.
    saveSetup(call, policyID, {
        holderID: accountID,
        achData: {
            ...(!isCorrection && {bankAccountID: newMethodID(), created: timeNow()}),
            accountNumber: mask(accountNumber),
            routingNumber,
            country,
            currency,
            bankName: answers.bankName,
            addressName: answers.accountHolderName,
            addressStreet: answers.accountHolderAddress1,
            addressCity: answers.accountHolderCity,
            addressState: answers.accountHolderRegion,
            addressZipCode: answers.accountHolderPostal,
            corpay: pick(answers, [ACCOUNT_TYPE_KEY, ACCOUNT_HOLDER_COUNTRY_KEY]),
        },
    });
    return showSetup(call, policyID);
}
