/*
 * Gives the two waiting messages shown while single sign-on hands over to the company's login
 * page.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: 'Iniciando o logon único...',
    oneMoment: 'Um momento, estamos levando você à página de login da sua empresa.',
} satisfies TranslationTable['samlSignIn'];
