/*
 * Japanese text shown while moving to a company's login page.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: 'シングルサインオンを起動中...',
    oneMoment: '会社のログインページに移動します。少々お待ちください。',
} satisfies TranslationTable['samlSignIn'];
