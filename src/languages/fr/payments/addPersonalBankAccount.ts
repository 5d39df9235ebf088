/*
 * Supplies the French headings for the steps of adding a personal bank account, from country and
 * currency through bank, account and holder details to a final check. Keys are alphabetical, so
 * their order says nothing about the order of the steps.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccount = {
    acceptTerms: "J'accepte les conditions d'utilisation.",
    accountDetailsStepHeader: 'Quels sont les détails de votre compte ?',
    accountHolderInformationStepHeader: 'Quelles sont les informations du titulaire du compte ?',
    accountTypeStepHeader: 'Quel type de compte est-ce ?',
    bankInformationStepHeader: 'Quelles sont vos coordonnées bancaires ?',
    confirmationStepHeader: 'Vérifiez vos informations.',
    confirmationStepSubHeader: 'Vérifiez les informations ci-dessous, puis cochez la case des conditions pour confirmer.',
    countrySelectionStepHeader: 'Où se trouve votre compte bancaire ?',
    currencyHeader: 'Quelle est la devise de votre compte bancaire ?',
    howDoWeProtectYourData: 'Comment protégeons-nous vos données ?',
} satisfies TranslationTable['addPersonalBankAccount'];
