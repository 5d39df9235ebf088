/*
 * Supplies the English texts for adding, verifying, removing and choosing contact methods. Failure
 * messages are grouped under genericFailureMessages, with keys that mostly name the operation that
 * failed. The number for texting receipts is imported from the shared contact details and not
 * typed into the sentence, so it can be changed in one place.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';

export const contacts = {
    contactMethods: 'Contact methods',
    // contactMethod is shown exactly as passed, so any formatting, for instance of a phone number,
    // must be done by the caller.
    enterMagicCode: ({contactMethod}: {contactMethod: string}) =>
        `Please enter the magic code sent to ${contactMethod}. It should arrive within a minute or two.`,
    failedNewContact: 'Failed to add this contact method.',
    featureRequiresValidate: 'This feature requires you to validate your account.',
    genericFailureMessages: {
        addContactMethod: 'Failed to add this contact method. Please reach out to Valetor for help.',
        contactMethodRequired: 'Contact method is required',
        deleteContactMethod: 'Failed to delete contact method. Please reach out to Valetor for help.',
        enteredMethodIsAlreadySubmitted: 'This contact method already exists',
        invalidContactMethod: 'Invalid contact method',
        passwordRequired: 'password required.',
        requestContactMethodValidateCode: 'Failed to send a new magic code. Please wait a bit and try again.',
        setDefaultContactMethod: 'Failed to set a new default contact method. Please reach out to Valetor for help.',
        validateSecondaryLogin: 'Incorrect or invalid magic code. Please try again or request a new code.',
    },
    getInTouch: "Whenever we need to get in touch with you, we'll use this contact method.",
    goBackContactMethods: 'Go back to contact methods',
    // The email is passed as an attribute of a copy-text tag, so the result needs a renderer that
    // knows this tag; shown as plain text, the markup would be visible. The short code is a module
    // constant, which leaves the email as the only argument.
    helpText: ({email}: {email: string}) =>
        `Add more ways to send receipts. Forward them to <copy-text text="${email}"/> or text them to ${RECEIPT_SHORT_CODE} (US numbers only).`,
    newContactMethod: 'New contact method',
    pleaseVerify: 'Please verify this contact method',
    removeAreYouSure: "Are you sure you want to remove this contact method? This action can't be undone.",
    removeContactMethod: 'Remove contact method',
    setAsDefault: 'Set as default',
    validateAccount: 'Validate your account',
    yourDefaultContactMethod:
        "This is your current default contact method. Before you can delete it, you'll need to choose another contact method and click “Set as default”.",
};
