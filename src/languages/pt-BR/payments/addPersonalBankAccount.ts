/*
 * Lists the Brazilian Portuguese headings for the steps of adding a personal bank account, from
 * country and currency through bank, account and holder details to confirmation.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The keys are in alphabetical order, so their position says nothing about the order of the steps.
 */
export const addPersonalBankAccount = {
    acceptTerms: 'Aceito os termos de serviço.',
    accountDetailsStepHeader: 'Quais são os dados da sua conta?',
    accountHolderInformationStepHeader: 'Quais são os dados do titular da conta?',
    accountTypeStepHeader: 'Qual é o tipo desta conta?',
    bankInformationStepHeader: 'Quais são os dados do seu banco?',
    confirmationStepHeader: 'Confira suas informações.',
    confirmationStepSubHeader: 'Confira os dados abaixo e marque a caixa dos termos para confirmar.',
    countrySelectionStepHeader: 'Em que país fica sua conta bancária?',
    currencyHeader: 'Qual é a moeda da sua conta bancária?',
    howDoWeProtectYourData: 'Como protegemos seus dados?',
} satisfies TranslationTable['addPersonalBankAccount'];
