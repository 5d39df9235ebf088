import type {TranslationTable} from '@src/languages/types';

export const beneficialOwnerInfoStep = {
    address: 'Adresse',
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Gibt es weitere Personen, die 25 % oder mehr von ${companyName} besitzen?`,
    byAddingThisBankAccount: 'Durch das Hinzufügen dieses Bankkontos bestätigen Sie, dass Sie gelesen haben, verstehen und akzeptieren',
    companyOwner: 'Geschäftsinhaber',
    doAnyIndividualOwn25percent: ({companyName}) => `Besitzt eine Einzelperson 25 % oder mehr von ${companyName}?`,
    doYouOwn25percent: ({companyName}) => `Besitzen Sie 25 % oder mehr von ${companyName}?`,
    dontWorry: 'Keine Sorge, wir führen keine persönliche Bonitätsprüfung durch!',
    enterLegalFirstAndLastName: 'Wie lautet der gesetzliche Name des Eigentümers?',
    enterTheDateOfBirthOfTheOwner: 'Wie lautet das Geburtsdatum des Eigentümers?',
    enterTheLast4: 'Wie lauten die letzten 4 Ziffern der Sozialversicherungsnummer des Eigentümers?',
    enterTheOwnersAddress: 'Wie lautet die Adresse des Eigentümers?',
    last4SSN: 'Letzte 4 der SSN',
    legalFirstName: 'Amtlicher Vorname',
    legalLastName: 'Amtlicher Nachname',
    legalName: 'Amtlicher Name',
    letsDoubleCheck: 'Prüfen wir noch einmal, ob alles stimmt.',
    owners: 'Eigentümer',
    regulationRequiresUsToVerifyTheIdentity:
        'Wir sind gesetzlich verpflichtet, die Identität jeder Person zu prüfen, die mehr als 25% des Unternehmens besitzt.',
} satisfies TranslationTable['beneficialOwnerInfoStep'];
