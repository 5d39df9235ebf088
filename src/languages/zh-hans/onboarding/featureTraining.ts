/*
 * Supplies the Simplified Chinese label for permanently dismissing a prompt.
 */
import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: '不再显示',
} satisfies TranslationTable['featureTraining'];
