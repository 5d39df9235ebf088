/*
 * Holds the Polish do-not-show-again label, checked against the featureTraining section of
 * TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: 'Nie pokazuj ponownie',
} satisfies TranslationTable['featureTraining'];
