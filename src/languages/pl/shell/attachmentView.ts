/*
 * Polish texts for viewing attachments, including failed loading and the password form for
 * protected PDF files.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * In pdfPasswordForm the three link pieces form "Proszę wprowadzić hasło, aby go zobaczyć." The
 * comma sits in linkText, and no piece carries the spaces between them.
 */
export const attachmentView = {
    attachmentNotFound: 'Nie znaleziono załącznika',
    failedToLoadPDF: 'Nie udało się wczytać pliku PDF',
    passwordIncorrect: 'Nieprawidłowe hasło. Spróbuj ponownie.',
    passwordRequired: 'Wprowadź hasło',
    pdfPasswordForm: {
        afterLinkText: 'aby go zobaczyć.',
        beforeLinkText: 'Proszę',
        formLabel: 'Wyświetl PDF',
        infoText: 'Ten plik PDF jest chroniony hasłem.',
        linkText: 'wprowadzić hasło,',
        title: 'PDF chroniony hasłem',
    },
    retry: 'Ponów',
    unknownFilename: 'Nieznana nazwa pliku',
} satisfies TranslationTable['attachmentView'];
