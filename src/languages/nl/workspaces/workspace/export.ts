/*
 * Explains in Dutch why draft or pending expense reports cannot be exported to the accounting
 * system yet.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    notReadyDescription:
        'Onkostendeclaraties in concept of in behandeling kunnen niet naar het boekhoudsysteem worden geëxporteerd. Keur deze uitgaven eerst goed of betaal ze.',
    notReadyHeading: 'Nog niet klaar voor export',
} satisfies TranslationTable['workspace']['export'];
