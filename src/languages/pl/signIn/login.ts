/*
 * Polish headline and supporting sentence for the login screen.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: 'Paragony, raporty, karty i rozmowy o nich na jednej stronie.',
        header: 'Każdy wydatek omówiony',
    },
} satisfies TranslationTable['login'];
