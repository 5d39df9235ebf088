/*
 * Holds the Spanish headings and consent text for the steps of adding a personal bank account,
 * from country and currency to the final check.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * confirmationStepSubHeader tells the user to tick the terms box that acceptTerms describes, so
 * reword the two together.
 */
export const addPersonalBankAccount = {
    acceptTerms: 'Acepto los términos de servicio.',
    accountDetailsStepHeader: '¿Cuáles son los datos de tu cuenta?',
    accountHolderInformationStepHeader: '¿Cuáles son los datos del titular de la cuenta?',
    accountTypeStepHeader: '¿Qué tipo de cuenta es?',
    bankInformationStepHeader: '¿Cuáles son los datos de tu banco?',
    confirmationStepHeader: 'Revisa tu información.',
    confirmationStepSubHeader: 'Comprueba los siguientes datos y marca la casilla de los términos para confirmar.',
    countrySelectionStepHeader: '¿En qué país está tu cuenta bancaria?',
    currencyHeader: '¿Cuál es la moneda de tu cuenta bancaria?',
    howDoWeProtectYourData: '¿Cómo protegemos tus datos?',
} satisfies TranslationTable['addPersonalBankAccount'];
