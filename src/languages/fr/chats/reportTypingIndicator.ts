/*
 * French typing notices; the verb phrases need a subject before them, as in "Plusieurs membres
 * sont en train d'écrire...".
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: "sont en train d'écrire...",
    isTyping: 'est en train de taper...',
    multipleMembers: 'Plusieurs membres',
} satisfies TranslationTable['reportTypingIndicator'];
