/*
 * Provides the German texts for daily allowance rates: editing, deleting, importing and the empty
 * state. Delete texts return one/other pairs for the caller to choose from, edit hints insert the
 * destination, and the subtitle builds markup around a link taken from the shared constants. That
 * link is why `CONST` is a real runtime import, while the table type is erased on compilation.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The object is checked against the table type, so renaming a key here means changing the type and
 * its users too.
 */
export const perDiem = {
    amount: 'Betrag',
    // `one` and `other` differ in the noun and its article, so they are full sentences instead of
    // a shared text with a swapped word.
    areYouSureDelete: () => ({one: 'Möchten Sie diesen Satz wirklich löschen?', other: 'Möchten Sie diese Sätze wirklich löschen?'}),
    deletePerDiemRate: 'Tagespauschale löschen',
    // Button wording that pairs with the question above; use the same plural form for both.
    deleteRates: () => ({one: 'Satz löschen', other: 'Sätze löschen'}),
    // Warns that the change reaches every subrate of the destination, not just the one being
    // edited.
    editCurrencySubtitle: ({destination}) =>
        `Wenn Sie diese Währung ändern, gilt das für alle Untersätze der Tagespauschale ${destination}.`,
    // Twin of the currency hint, differing in what is being changed. Keep the two sentences
    // parallel when rewording.
    editDestinationSubtitle: ({destination}) =>
        `Wenn Sie dieses Ziel ändern, gilt das für alle Untersätze der Tagespauschale ${destination}.`,
    editPerDiemRate: 'Tagespauschale bearbeiten',
    editPerDiemRates: 'Tagespauschalen bearbeiten',
    emptyList: {
        subtitle:
            'Legen Sie Tagessätze fest, um die täglichen Ausgaben der Mitarbeiter zu kontrollieren. Importieren Sie die Sätze aus einer Tabelle, um loszulegen.',
        title: 'Tagegeld',
    },
    findPerDiemRate: 'Tagespauschale finden',
    importPerDiemRates: 'Tagespauschalen importieren',
    // The result contains markup, so it needs a renderer that understands `muted-text` and links;
    // shown as plain text, the tags would be visible. The address is read from `CONST` when the
    // function is called, not when the module loads.
    subtitle: () =>
        `<muted-text>Setzen Sie Tagespauschalen, um die täglichen Ausgaben der Mitarbeiter zu kontrollieren. <a href="${CONST.DEEP_DIVE_PER_DIEM}">Mehr erfahren</a>.</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
