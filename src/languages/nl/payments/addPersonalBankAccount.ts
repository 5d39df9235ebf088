/*
 * Words the steps for adding a personal bank account in Dutch, from country, currency and account
 * type to a final check of the details. Keys ending in StepHeader are questions or prompts that
 * head a step, and confirmationStepSubHeader tells the user to tick the terms.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccount = {
    acceptTerms: 'Ik accepteer de servicevoorwaarden.',
    accountDetailsStepHeader: 'Wat zijn uw rekeninggegevens?',
    accountHolderInformationStepHeader: 'Wat zijn de gegevens van de rekeninghouder?',
    accountTypeStepHeader: 'Wat voor rekening is dit?',
    bankInformationStepHeader: 'Wat zijn uw bankgegevens?',
    confirmationStepHeader: 'Controleer uw gegevens.',
    confirmationStepSubHeader: 'Controleer de onderstaande gegevens en vink ter bevestiging de voorwaarden aan.',
    countrySelectionStepHeader: 'In welk land hebt u uw bankrekening?',
    currencyHeader: 'Wat is de valuta van uw bankrekening?',
    howDoWeProtectYourData: 'Hoe beschermen we uw gegevens?',
} satisfies TranslationTable['addPersonalBankAccount'];
