/*
 * Provides the Spanish message for an action refused because the account is locked.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description: 'No puedes hacer esto porque la cuenta está bloqueada. Chatea con Valetor para saber cómo seguir.',
    title: 'Cuenta bloqueada',
} satisfies TranslationTable['lockedAccount'];
