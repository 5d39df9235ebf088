/*
 * German headline and short pitch for the sign-in screen.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: 'Belege, Berichte, Karten und der Chat dazu, alles auf einer Seite.',
        header: 'Jede Ausgabe, gut besprochen',
    },
} satisfies TranslationTable['login'];
