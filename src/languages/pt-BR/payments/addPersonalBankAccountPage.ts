/*
 * Holds the Brazilian Portuguese text for a personal bank account page, including its
 * duplicate-account message and its success confirmation.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: 'Esta conta já foi adicionada.',
    chooseAccountLabel: 'Conta',
    enterPassword: 'Insira a senha do Tallivo',
    successMessage: 'Parabéns, sua conta bancária está configurada e pronta para receber reembolsos.',
    successTitle: 'Conta bancária pessoal adicionada!',
} satisfies TranslationTable['addPersonalBankAccountPage'];
