/*
 * German text shared by forms: the notice about entries that need attention, the code label and
 * the ban on angle brackets.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: 'Einige Angaben müssen noch geprüft werden.',
    showFirstError: 'Anzeigen',
    magicCode: 'Magischer Code',
    noMarkup: 'Bitte verwenden Sie keine spitzen Klammern',
} satisfies TranslationTable['form'];
