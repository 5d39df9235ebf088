/*
 * Holds the Japanese label for not showing a feature tip again.
 */
import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: '今後表示しない',
} satisfies TranslationTable['featureTraining'];
