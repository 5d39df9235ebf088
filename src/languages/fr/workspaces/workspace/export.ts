/*
 * Explains in French why draft or pending expense reports cannot be exported yet.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The table key is export, but that is a reserved word in JavaScript and cannot name a constant,
 * hence exportTexts.
 */
export const exportTexts = {
    notReadyDescription:
        'Les rapports de dépenses brouillons ou en attente ne peuvent pas être exportés vers le système comptable. Veuillez approuver ou payer ces dépenses avant de les exporter.',
    notReadyHeading: 'Pas prêt à exporter',
} satisfies TranslationTable['workspace']['export'];
