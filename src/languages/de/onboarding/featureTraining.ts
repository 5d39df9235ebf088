import type {TranslationTable} from '@src/languages/types';

export const featureTraining = {
    doNotShowAgain: 'Nicht mehr anzeigen',
} satisfies TranslationTable['featureTraining'];
