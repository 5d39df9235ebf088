/*
 * Supplies the Dutch fragments that follow a name, or "Meerdere leden", while someone types.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: 'typen...',
    isTyping: 'typt...',
    multipleMembers: 'Meerdere leden',
} satisfies TranslationTable['reportTypingIndicator'];
