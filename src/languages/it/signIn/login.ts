/*
 * Gives the Italian heading and body text for the hero section of the login texts.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: "Ricevute, report, carte e le chat che li riguardano, in un'unica pagina.",
        header: 'Ogni spesa, chiarita in chat',
    },
} satisfies TranslationTable['login'];
