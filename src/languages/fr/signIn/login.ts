/*
 * French headline and supporting sentence for the sign-in hero.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: 'Reçus, rapports, cartes et les discussions qui vont avec, sur une seule page.',
        header: 'Chaque dépense, on en parle',
    },
} satisfies TranslationTable['login'];
