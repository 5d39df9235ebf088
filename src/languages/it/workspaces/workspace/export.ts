/*
 * Explains in Italian why draft or pending expense reports cannot be exported yet.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Named exportTexts because export is a reserved word.
 */
export const exportTexts = {
    notReadyDescription:
        'I report di spesa in bozza o in attesa non possono essere esportati nel sistema contabile. Approva o paga queste spese prima di esportarle.',
    notReadyHeading: "Non pronto per l'esportazione",
} satisfies TranslationTable['workspace']['export'];
