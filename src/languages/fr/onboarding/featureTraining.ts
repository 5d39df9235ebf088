/*
 * Holds the French opt-out label, type-checked against its translation table section.
 */
import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: 'Ne plus me montrer ceci',
} satisfies TranslationTable['featureTraining'];
