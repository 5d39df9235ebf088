/*
 * Supplies the Brazilian Portuguese text for a failed account lock, pointing the user to Valetor;
 * satisfies checks its shape at compile time.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: 'Converse com o Valetor',
    failedToLockAccount: 'Falha ao bloquear a conta',
    failedToLockAccountDescription: 'Não conseguimos bloquear sua conta. Por favor, converse com o Valetor para resolver o problema.',
} satisfies TranslationTable['failedToLockAccountPage'];
