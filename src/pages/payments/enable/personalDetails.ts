/*
 * Turns the answers of the identity forms into the parameters of the update command, and checks an
 * SSN at either length. Answers are read by field name through textOf, so the names listed for the
 * profile have to match those read when sending.
 */
import {textOf} from '@src/components/forms/Questions';
import type {Answers} from '@src/components/forms/Questions';
import CONST from '@src/constants/CONST';
import {updatePersonalDetails} from '@src/libs/actions/payments/WalletActions';
import {parsePhoneNumber} from '@src/libs/formats/PhoneNumber';
import {isValidSSNFullNine, isValidSSNLastFour} from '@src/libs/validation/contactChecks';

/** The fields of either form that the user's profile can fill in. */
export const PROFILE_ANSWERS = {
    firstName: 'legalFirstName',
    lastName: 'legalLastName',
    dob: 'dob',
    phoneNumber: 'phoneNumber',
    street: 'addressStreet',
    city: 'addressCity',
    state: 'addressState',
    zipCode: 'addressZipCode',
};

/** The command's parameters from the answers of either form. */
export function sendPersonalDetails(values: Answers) {
    const text = (field: string) => textOf(values, field);
    // Two answers change on the way: addressZipCode is sent as addressZip, and the phone number is
    // parsed as an American one and reduced to its significant part. If parsing yields no number,
    // '' is sent.
    updatePersonalDetails({
        legalFirstName: text('legalFirstName'),
        legalLastName: text('legalLastName'),
        addressStreet: text('addressStreet'),
        addressCity: text('addressCity'),
        addressState: text('addressState'),
        addressZip: text('addressZipCode'),
        phoneNumber: parsePhoneNumber(text('phoneNumber'), {regionCode: CONST.COUNTRY.US}).number?.significant ?? '',
        dob: text('dob'),
        ssn: text('ssn'),
    });
}

export function getSSNError(ssn: string, isFull: boolean) {
    // The result is a translation key, or undefined when the digits pass, so callers can use it
    // directly as a truth test.
    if (isFull) {
        return isValidSSNFullNine(ssn) ? undefined : 'additionalDetailsStep.ssnFull9Error';
    }
    return isValidSSNLastFour(ssn) ? undefined : 'bankAccount.error.ssnLast4';
}

export const TRIAL_ENDINGS = {fullSSN: CONST.WALLET.TRIAL_SSN_ENDING.FULL_SSN, questions: CONST.WALLET.TRIAL_SSN_ENDING.QUESTIONS};
