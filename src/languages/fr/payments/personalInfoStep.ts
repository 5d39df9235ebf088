/*
 * Supplies the French wording for collecting a person's legal name, birth date, address, phone
 * number and last four SSN digits, followed by a final check.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Several questions exist under two keys with identical text, such as enterYourAddress and
 * whatsYourAddress, or enterTheLast4 and whatsYourSSN. Changing one leaves its twin as it was, so
 * update both to keep the wording consistent. The byAddingThisBankAccount text is an opening
 * clause that needs the accepted documents named after it.
 */
export const personalInfoStep = {
    address: 'Adresse',
    byAddingThisBankAccount: 'En ajoutant ce compte bancaire, vous confirmez que vous avez lu, compris et accepté',
    dontWorry: 'Ne vous inquiétez pas, nous ne faisons aucune vérification de crédit personnel !',
    enterTheLast4: 'Quels sont les quatre derniers chiffres de votre numéro de sécurité sociale ?',
    enterYourAddress: 'Quelle est votre adresse ?',
    enterYourDateOfBirth: 'Quelle est votre date de naissance ?',
    enterYourLegalFirstAndLast: 'Quel est votre nom légal ?',
    last4SSN: '4 derniers chiffres du SSN',
    legalFirstName: 'Prénom légal',
    legalLastName: 'Nom de famille légal',
    legalName: 'Nom légal',
    letsDoubleCheck: 'Vérifions que tout est correct.',
    noPersonalChecks: 'Ne vous inquiétez pas, aucune vérification de crédit personnel ici !',
    personalInfo: 'Informations personnelles',
    weNeedThisToVerify: 'Nous avons besoin de cela pour vérifier votre portefeuille.',
    whatsYourAddress: 'Quelle est votre adresse ?',
    whatsYourDOB: 'Quelle est votre date de naissance ?',
    whatsYourLegalName: 'Quel est votre nom légal ?',
    whatsYourPhoneNumber: 'Quel est votre numéro de téléphone ?',
    whatsYourSSN: 'Quels sont les quatre derniers chiffres de votre numéro de sécurité sociale ?',
} satisfies TranslationTable['personalInfoStep'];
