/*
 * German notice for an action that is refused because the account is locked.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description: 'Das ist nicht möglich, weil dieses Konto gesperrt ist. Bitte chatten Sie mit Valetor über die nächsten Schritte.',
    title: 'Gesperrtes Konto',
} satisfies TranslationTable['lockedAccount'];
