/*
 * Supplies the Dutch refusal shown when an action is blocked during a support login.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // Can be called without arguments. A command adds its own leading space and parentheses, as in
    // "Deze actie (X) is niet"; without one no double space is left behind.
    descriptionWithCommand: ({command} = {}) =>
        `Deze actie${command ? ` (${command})` : ''} is niet beschikbaar zolang je als support bent ingelogd. Vind je dat dit wel zou moeten, neem dan contact op met je team.`,
    title: 'Niet zo snel...',
} satisfies TranslationTable['helmgateNoAccess'];
