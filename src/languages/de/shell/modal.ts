/*
 * German label for the backdrop behind a modal dialog.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: 'Modal-Hintergrund',
} satisfies TranslationTable['modal'];
