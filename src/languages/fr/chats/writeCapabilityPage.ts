/*
 * Gives the French label for who may post, plus the wording of its two choices, admins or all
 * members.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: 'Qui peut publier',
    writeCapability: {
        admins: 'Administrateurs uniquement',
        all: 'Tous les membres',
    },
} satisfies TranslationTable['writeCapabilityPage'];
