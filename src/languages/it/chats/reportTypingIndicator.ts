/*
 * Gives singular and plural Italian typing phrases to follow a name, plus a collective subject for
 * several members.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: 'stanno scrivendo...',
    isTyping: 'sta scrivendo...',
    multipleMembers: 'Più membri',
} satisfies TranslationTable['reportTypingIndicator'];
