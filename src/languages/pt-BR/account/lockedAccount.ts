/*
 * Tells a user that an action is refused because the account is locked, and where to turn next.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description: 'Você não pode fazer isso porque esta conta está bloqueada. Converse com o Valetor para saber os próximos passos.',
    title: 'Conta bloqueada',
} satisfies TranslationTable['lockedAccount'];
