/*
 * Holds the Japanese prompt inviting the reader to start below.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: '下から始めましょう。',
} satisfies TranslationTable['welcomeText'];
