/*
 * Supplies English labels, prompts and validation errors for private personal details. Fixed text
 * is stored as strings, while errors that depend on a value are functions that build the sentence
 * when called.
 */
import CONST from '@src/constants/CONST';

export const privatePersonalDetails = {
    address: 'Address',
    enterAddress: "What's your address?",
    enterDateOfBirth: "What's your date of birth?",
    enterLegalName: "What's your legal name?",
    enterPhoneNumber: "What's your phone number?",
    error: {
        // The date arrives as text and is inserted unchanged, so the caller picks the format:
        // '2020-01-01' gives 'Date should be after 2020-01-01'.
        dateShouldBeAfter: ({dateString}: {dateString: string}) => `Date should be after ${dateString}`,
        dateShouldBeBefore: ({dateString}: {dateString: string}) => `Date should be before ${dateString}`,
        hasInvalidCharacter: 'Name can only include Latin characters',
        // The default empty object lets this be called with no argument without the destructuring
        // throwing. The leading space sits inside the conditional part, so a missing or empty
        // format leaves no trailing space.
        incorrectZipFormat: ({zipFormat}: {zipFormat?: string} = {}) =>
            `Incorrect zip code format${zipFormat ? ` Acceptable format: ${zipFormat}` : ''}`,
        // Takes no input, but must still be called: the example number is read from CONST when the
        // message is built.
        invalidPhoneNumber: () => `Please ensure the phone number is valid (e.g. ${CONST.EXAMPLE_PHONE_NUMBER})`,
    },
    legalFirstName: 'Legal first name',
    legalLastName: 'Legal last name',
    legalName: 'Legal name',
    personalDetails: 'Personal details',
    privateDataMessage: 'These details are used for travel and payments. They are never shown on your public profile.',
};
