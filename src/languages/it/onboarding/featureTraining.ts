/*
 * Supplies the Italian label for not showing a feature hint again.
 */
import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: 'Non mostrare più',
} satisfies TranslationTable['featureTraining'];
