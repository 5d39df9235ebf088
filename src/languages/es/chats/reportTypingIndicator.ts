/*
 * Provides the Spanish typing-indicator texts; multipleMembers replaces names, and satisfies
 * checks the keys.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: 'están escribiendo...',
    isTyping: 'está escribiendo...',
    multipleMembers: 'Varios miembros',
} satisfies TranslationTable['reportTypingIndicator'];
