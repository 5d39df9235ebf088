/*
 * Polish texts shown while the user is taken to their company's sign-in page.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: 'Uruchamianie logowania jednokrotnego...',
    oneMoment: 'Chwileczkę, przenosimy Cię na stronę logowania Twojej firmy.',
} satisfies TranslationTable['samlSignIn'];
