/*
 * Holds German typing notices, with separate singular and plural verb forms.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: 'tippen...',
    isTyping: 'tippt...',
    multipleMembers: 'Mehrere Mitglieder',
} satisfies TranslationTable['reportTypingIndicator'];
