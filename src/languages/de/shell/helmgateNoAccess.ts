/*
 * German text for an action that is blocked during a support login.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // The default lets callers pass nothing. Without a command the brackets and their leading
    // space vanish together, leaving "Diese Aktion ist nicht verfügbar".
    descriptionWithCommand: ({command} = {}) =>
        `Diese Aktion${command ? ` (${command})` : ''} ist nicht verfügbar, solange Sie als Support angemeldet sind. Wenn Sie sie benötigen, wenden Sie sich an Ihr Team.`,
    title: 'Nicht so schnell...',
} satisfies TranslationTable['helmgateNoAccess'];
