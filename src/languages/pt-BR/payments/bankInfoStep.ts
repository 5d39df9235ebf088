/*
 * Holds the Brazilian Portuguese headings and labels for entering and double-checking a business
 * bank account's details.
 */
import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: 'Nome completo do signatário autorizado',
    accountNumber: 'Número da conta',
    letsDoubleCheck: 'Vamos conferir se está tudo certo.',
    thisBankAccount: 'Esta conta bancária será usada para pagamentos empresariais no seu espaço de trabalho',
    whatAreYour: 'Quais são os dados da sua conta bancária empresarial?',
} satisfies TranslationTable['bankInfoStep'];
