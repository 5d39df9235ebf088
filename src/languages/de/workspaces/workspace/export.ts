/*
 * German heading and explanation for expenses that can't be exported yet.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `export` is a reserved word, so the constant can't be named after its table key.
 */
export const exportTexts = {
    notReadyDescription:
        'Entwürfe oder ausstehende Spesenabrechnungen können nicht in das Buchhaltungssystem exportiert werden. Bitte genehmigen oder begleichen Sie diese Ausgaben, bevor Sie sie exportieren.',
    notReadyHeading: 'Nicht bereit zum Exportieren',
} satisfies TranslationTable['workspace']['export'];
