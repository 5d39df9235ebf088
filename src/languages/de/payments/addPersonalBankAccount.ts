import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccount = {
    acceptTerms: 'Ich akzeptiere die Nutzungsbedingungen.',
    accountDetailsStepHeader: 'Wie lauten Ihre Kontodaten?',
    accountHolderInformationStepHeader: 'Wie lauten die Daten des Kontoinhabers?',
    accountTypeStepHeader: 'Um welche Art von Konto handelt es sich?',
    bankInformationStepHeader: 'Wie lautet Ihre Bankverbindung?',
    confirmationStepHeader: 'Prüfen Sie Ihre Angaben.',
    confirmationStepSubHeader: 'Prüfen Sie die folgenden Angaben und bestätigen Sie die Bedingungen mit einem Häkchen.',
    countrySelectionStepHeader: 'In welchem Land wird Ihr Bankkonto geführt?',
    currencyHeader: 'In welcher Währung wird Ihr Bankkonto geführt?',
    howDoWeProtectYourData: 'Wie schützen wir Ihre Daten?',
} satisfies TranslationTable['addPersonalBankAccount'];
