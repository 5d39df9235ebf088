/*
 * Holds the French title and explanation shown when a locked account prevents an action.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description:
        'Vous ne pouvez pas effectuer cette action, car ce compte est verrouillé. Veuillez discuter avec Valetor pour connaître les prochaines étapes.',
    title: 'Compte verrouillé',
} satisfies TranslationTable['lockedAccount'];
