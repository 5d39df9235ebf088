/*
 * Explains in French that an action is blocked while signed in as a support agent.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // Without a command the parentheses vanish too; "pay" gives "Cette action (pay) n'est pas
    // disponible".
    descriptionWithCommand: ({command} = {}) =>
        `Cette action${command ? ` (${command})` : ''} n'est pas disponible lorsque vous êtes connecté en tant qu'agent d'assistance. Si vous pensez qu'elle devrait l'être, contactez votre équipe.`,
    title: 'Pas si vite...',
} satisfies TranslationTable['helmgateNoAccess'];
