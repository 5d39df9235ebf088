/*
 * Supplies the Dutch label for no longer showing a feature hint.
 */
import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: 'Niet meer tonen',
} satisfies TranslationTable['featureTraining'];
