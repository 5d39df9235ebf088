/**
 * Supplies the English questions and labels for identifying a company's owners: whether the user
 * owns a share, whether others do, and then each owner's name, birth date, address and last four
 * SSN digits.
 */
export const beneficialOwnerInfoStep = {
    address: 'Address',
    // Asked about further owners, whereas doAnyIndividualOwn25percent asks whether there are any
    // at all.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}: {companyName: string}) =>
        `Are there more individuals who own 25% or more of ${companyName}?`,
    byAddingThisBankAccount: "By adding this bank account, you confirm that you've read, understand, and accept",
    companyOwner: 'Company owner',
    // With companyName "Acme" this reads "Do any individuals own 25% or more of Acme?"
    doAnyIndividualOwn25percent: ({companyName}: {companyName: string}) => `Do any individuals own 25% or more of ${companyName}?`,
    // Addresses the user directly rather than asking about other people.
    doYouOwn25percent: ({companyName}: {companyName: string}) => `Do you own 25% or more of ${companyName}?`,
    dontWorry: "Don't worry, we don't do any personal credit checks!",
    enterLegalFirstAndLastName: "What's the owner's legal name?",
    enterTheDateOfBirthOfTheOwner: "What's the owner's date of birth?",
    enterTheLast4: 'What are the last 4 digits of the owner’s Social Security Number?',
    enterTheOwnersAddress: "What's the owner's address?",
    last4SSN: 'Last 4 of SSN',
    legalFirstName: 'Legal first name',
    legalLastName: 'Legal last name',
    legalName: 'Legal name',
    letsDoubleCheck: 'Let’s double check that everything looks right.',
    owners: 'Owners',
    regulationRequiresUsToVerifyTheIdentity:
        'Regulation requires us to verify the identity of any individual who owns more than 25% of the business.',
};
