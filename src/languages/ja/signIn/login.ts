/*
 * Japanese headline and tagline for the sign-in screen.
 */
import type {TranslationTable} from '@src/languages/types';

export const login = {
    hero: {
        body: '領収書、レポート、カード、そしてそのやり取りを、1つの画面に。',
        header: 'すべての経費を、会話で',
    },
} satisfies TranslationTable['login'];
