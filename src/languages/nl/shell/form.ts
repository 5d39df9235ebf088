/*
 * Supplies Dutch form messages, including the one that forbids angle brackets in input.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: 'Sommige antwoorden kloppen nog niet.',
    showFirstError: 'Laat zien',
    magicCode: 'Magische code',
    noMarkup: 'Gebruik geen punthaken',
} satisfies TranslationTable['form'];
