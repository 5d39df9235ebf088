/*
 * Supplies the Polish notice that draft or pending expense reports cannot be exported yet.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The table key is "export", a reserved word that cannot name a constant, hence the different name
 * here.
 */
export const exportTexts = {
    notReadyDescription:
        'Szkiców ani oczekujących raportów wydatków nie można wyeksportować do systemu księgowego. Przed eksportem zatwierdź lub opłać te wydatki.',
    notReadyHeading: 'Niegotowe do eksportu',
} satisfies TranslationTable['workspace']['export'];
