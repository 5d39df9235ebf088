/*
 * Spanish headline and supporting line for the hero area of the login page.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: 'Recibos, informes, tarjetas y el chat sobre ellos, en una sola página.',
        header: 'Cada gasto, bien hablado',
    },
} satisfies TranslationTable['login'];
