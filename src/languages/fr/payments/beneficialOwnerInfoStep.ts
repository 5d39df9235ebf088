/*
 * Supplies the French wording for declaring who owns a company: questions about ownership shares,
 * then the legal name, birth date, address and last SSN digits of an owner. The share questions
 * are functions because they name the company, while the other entries are fixed.
 */
import type {TranslationTable} from '@src/languages/types';

export const beneficialOwnerInfoStep = {
    address: 'Adresse',
    // The 25 is written into the sentence, so only the company name varies.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) =>
        `Y a-t-il d'autres personnes qui détiennent 25 % ou plus de ${companyName} ?`,
    byAddingThisBankAccount: 'En ajoutant ce compte bancaire, vous confirmez que vous avez lu, compris et accepté',
    companyOwner: "Propriétaire de l'entreprise",
    // Asks about anyone at all, whereas the next entry asks the reader about their own share.
    doAnyIndividualOwn25percent: ({companyName}) => `Est-ce qu'une personne possède 25 % ou plus de ${companyName} ?`,
    // With companyName 'Acme', this gives 'Possédez-vous 25 % ou plus de Acme ?'.
    doYouOwn25percent: ({companyName}) => `Possédez-vous 25 % ou plus de ${companyName} ?`,
    dontWorry: 'Ne vous inquiétez pas, nous ne faisons aucune vérification de crédit personnel !',
    enterLegalFirstAndLastName: 'Quel est le nom légal du propriétaire ?',
    enterTheDateOfBirthOfTheOwner: 'Quelle est la date de naissance du propriétaire ?',
    enterTheLast4: 'Quels sont les 4 derniers chiffres du numéro de sécurité sociale du propriétaire ?',
    enterTheOwnersAddress: "Quelle est l'adresse du propriétaire ?",
    last4SSN: '4 derniers chiffres du SSN',
    legalFirstName: 'Prénom légal',
    legalLastName: 'Nom de famille légal',
    legalName: 'Nom légal',
    letsDoubleCheck: 'Vérifions que tout est correct.',
    owners: 'Propriétaires',
    regulationRequiresUsToVerifyTheIdentity:
        "La réglementation nous oblige à vérifier l'identité de toute personne qui possède plus de 25 % de l'entreprise.",
} satisfies TranslationTable['beneficialOwnerInfoStep'];
