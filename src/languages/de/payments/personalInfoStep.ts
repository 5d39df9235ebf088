import type {TranslationTable} from '@src/languages/types';

export const personalInfoStep = {
    address: 'Adresse',
    byAddingThisBankAccount: 'Durch das Hinzufügen dieses Bankkontos bestätigen Sie, dass Sie gelesen haben, verstehen und akzeptieren',
    dontWorry: 'Keine Sorge, wir führen keine persönliche Bonitätsprüfung durch!',
    enterTheLast4: 'Wie lauten die letzten vier Ziffern Ihrer Sozialversicherungsnummer?',
    enterYourAddress: 'Wie lautet Ihre Adresse?',
    enterYourDateOfBirth: 'Wie lautet Ihr Geburtsdatum?',
    enterYourLegalFirstAndLast: 'Wie lautet Ihr amtlicher Name?',
    last4SSN: 'Letzte 4 der SSN',
    legalFirstName: 'Amtlicher Vorname',
    legalLastName: 'Amtlicher Nachname',
    legalName: 'Amtlicher Name',
    letsDoubleCheck: 'Prüfen wir noch einmal, ob alles stimmt.',
    noPersonalChecks: 'Keine Sorge, hier gibt es keine persönliche Bonitätsprüfung!',
    personalInfo: 'Persönliche Informationen',
    weNeedThisToVerify: 'Wir benötigen dies, um Ihr Wallet zu verifizieren.',
    whatsYourAddress: 'Wie lautet Ihre Adresse?',
    whatsYourDOB: 'Wie lautet Ihr Geburtsdatum?',
    whatsYourLegalName: 'Wie lautet Ihr amtlicher Name?',
    whatsYourPhoneNumber: 'Wie lautet Ihre Telefonnummer?',
    whatsYourSSN: 'Wie lauten die letzten vier Ziffern Ihrer Sozialversicherungsnummer?',
} satisfies TranslationTable['personalInfoStep'];
