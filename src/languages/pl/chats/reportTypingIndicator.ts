/*
 * Supplies the Polish typing texts, with separate singular and plural verbs.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: 'piszą...',
    isTyping: 'pisze...',
    multipleMembers: 'Różne osoby',
} satisfies TranslationTable['reportTypingIndicator'];
