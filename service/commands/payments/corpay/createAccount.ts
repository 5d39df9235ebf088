import {refuse} from '../../../access';
import type {Call} from '../../../Command';
import {fieldsAt, textOf} from '../../../records';
import {addPersonalAccount, bankAccountsOf, mask} from '../accounts';
import {answersTo, bankFieldsFor} from './bankFields';

const compact = (number = '') => number.replaceAll(/[ -]/g, '').toUpperCase();

function readAccount({json}: Call, isBusiness: boolean) {
    const inputs = fieldsAt(json('inputs'));
    const {
        formFields,
        bankCountry: country,
        bankCurrency: currency,
    } = bankFieldsFor(textOf(inputs.country), textOf(inputs.currency), isBusiness);
    const answers = answersTo(formFields, inputs);
    const [accountNumber, routingNumber] = [compact(answers.accountNumber), compact(answers.routingCode ?? answers.swiftBicCode)];
    return {answers, accountNumber, routingNumber, country, currency};
}

export function createPersonalAccount(call: Call) {
    const {answers, accountNumber, routingNumber, country, currency} = readAccount(call, false);
    const known = Object.values(bankAccountsOf(call.service.world, call.accountID)).map(({accountData}) => accountData);
    if (known.some((account) => account?.routingNumber === routingNumber && account.accountNumber === mask(accountNumber))) {
        refuse('This bank account has been added already');
    }
    const additionalData = {bankName: answers.bankName, country, currency, fieldsType: 'international'} as const;
    const data = {accountNumber, routingNumber, addressName: answers.accountHolderName, allowDebit: false, additionalData};
    addPersonalAccount(call, call.accountID, data, call.text('isSavings') === 'true');
}
