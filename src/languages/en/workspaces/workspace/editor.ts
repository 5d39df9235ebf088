/**
 * Provides the English wording for editing a workspace's profile: its name, description, address,
 * avatar and default currency, with the messages for failed updates.
 */
export const editor = {
    addressContext: 'A Workspace Address is required to enable Tallivo Travel. Please enter an address associated with your business.',
    avatarUploadFailureMessage: 'An error occurred uploading the avatar. Please try again.',
    // The linked bank account is what locks the setting, so currency is that account's currency,
    // as in 'linked to a USD bank account'.
    currencyInputDisabledText: ({currency}: {currency: string}) =>
        `The default currency can't be changed because this workspace is linked to a ${currency} bank account.`,
    currencyInputHelpText: 'All expenses on this workspace will be converted to this currency.',
    currencyInputLabel: 'Default currency',
    descriptionInputLabel: 'Description',
    genericFailureMessage: 'An error occurred while updating the workspace. Please try again.',
    initialValueInputLabel: 'Initial value',
    nameInputHelpText: "This is the name you'll see on your workspace.",
    nameInputLabel: 'Name',
    nameIsRequiredError: "You'll need to give your workspace a name",
    policy: 'Expense policy',
    save: 'Save',
    typeInputLabel: 'Type',
};
