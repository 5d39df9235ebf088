/*
 * Supplies the Dutch headline and supporting line of the login page.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: 'Bonnen, rapporten, kaarten en de chat erover, op één pagina.',
        header: 'Elke uitgave, goed besproken',
    },
} satisfies TranslationTable['login'];
