import {isValidPastDate, meetsMinimumAgeForPayment} from '@src/libs/validation/ValidationChecks';

/** What is wrong with a birthday, as "yyyy-MM-dd", of somebody who wants to handle money. */
export function getDateOfBirthError(birthday: string) {
    if (!isValidPastDate(birthday)) {
        return 'bankAccount.error.dob';
    }
    return meetsMinimumAgeForPayment(birthday) ? undefined : 'bankAccount.error.age';
}
