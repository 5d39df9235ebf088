/*
 * Holds the Spanish label for hiding a feature tip from now on.
 */
import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: 'No muestres esto otra vez',
} satisfies TranslationTable['featureTraining'];
