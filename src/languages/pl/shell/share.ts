/*
 * Polish texts for sharing into the app, including the case where the file could not be read.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: 'Wiadomość',
    nothingToShare: 'Nie udało się odczytać pliku. Udostępnij go w Tallivo ponownie.',
    shareToTallivo: 'Udostępnij w Tallivo',
} satisfies TranslationTable['share'];
