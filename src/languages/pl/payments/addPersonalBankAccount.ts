/*
 * Polish texts for adding a personal bank account: step headers for country, currency, bank,
 * account and holder details, plus the final check and the terms.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Checking with satisfies compares the object with its table entry while the constant keeps its
 * own narrower type.
 */
export const addPersonalBankAccount = {
    acceptTerms: 'Akceptuję warunki korzystania z usługi.',
    accountDetailsStepHeader: 'Jakie są dane Twojego konta?',
    accountHolderInformationStepHeader: 'Jakie są dane posiadacza konta?',
    accountTypeStepHeader: 'Jaki to rodzaj konta?',
    bankInformationStepHeader: 'Jakie są dane Twojego banku?',
    confirmationStepHeader: 'Sprawdź swoje dane.',
    confirmationStepSubHeader: 'Sprawdź poniższe dane i zaakceptuj warunki, aby je potwierdzić.',
    countrySelectionStepHeader: 'W jakim kraju masz konto bankowe?',
    currencyHeader: 'W jakiej walucie prowadzone jest Twoje konto?',
    howDoWeProtectYourData: 'Jak chronimy Twoje dane?',
} satisfies TranslationTable['addPersonalBankAccount'];
