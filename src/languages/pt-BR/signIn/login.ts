/*
 * Brazilian Portuguese headline and tagline for the sign-in page.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: 'Recibos, relatórios, cartões e a conversa sobre eles, em uma só página.',
        header: 'Cada despesa, bem conversada',
    },
} satisfies TranslationTable['login'];
