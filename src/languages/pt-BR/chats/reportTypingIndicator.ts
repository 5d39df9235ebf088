/*
 * Supplies the Portuguese typing notices, singular and plural, and a label for several members.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: 'estão digitando...',
    isTyping: 'está digitando...',
    multipleMembers: 'Vários membros',
} satisfies TranslationTable['reportTypingIndicator'];
