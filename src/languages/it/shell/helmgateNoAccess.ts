/*
 * Explains in Italian that an action is unavailable during support access.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // Callers may pass nothing; the parentheses appear when a command is given, as in "Questa
    // azione (X) non è disponibile".
    descriptionWithCommand: ({command} = {}) =>
        `Questa azione${command ? ` (${command})` : ''} non è disponibile quando accedi come assistenza. Se pensi che dovrebbe esserlo, contatta il tuo team.`,
    title: 'Non così in fretta...',
} satisfies TranslationTable['helmgateNoAccess'];
