/*
 * Holds the Portuguese opt-out label for the feature training prompt.
 */
import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: 'Não mostrar novamente',
} satisfies TranslationTable['featureTraining'];
