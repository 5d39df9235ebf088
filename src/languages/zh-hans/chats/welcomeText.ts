/*
 * One Chinese prompt telling the reader to start below.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: '请从下方开始。',
} satisfies TranslationTable['welcomeText'];
