/*
 * Italian texts for adding a personal bank account in steps, mostly one header question per step:
 * country, currency, bank, account type, holder and details, then a final check.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * confirmationStepSubHeader tells the user to tick the terms box, whose label is acceptTerms, so
 * reword the two together.
 */
export const addPersonalBankAccount = {
    acceptTerms: 'Accetto i termini di servizio.',
    accountDetailsStepHeader: 'Quali sono i dati del tuo conto?',
    accountHolderInformationStepHeader: "Quali sono i dati dell'intestatario del conto?",
    accountTypeStepHeader: 'Che tipo di conto è?',
    bankInformationStepHeader: 'Quali sono i dati della tua banca?',
    confirmationStepHeader: 'Controlla i tuoi dati.',
    confirmationStepSubHeader: 'Ricontrolla i dati qui sotto e spunta la casella dei termini per confermare.',
    countrySelectionStepHeader: 'In quale paese si trova il tuo conto bancario?',
    currencyHeader: 'Qual è la valuta del tuo conto bancario?',
    howDoWeProtectYourData: 'Come proteggiamo i tuoi dati?',
} satisfies TranslationTable['addPersonalBankAccount'];
