/*
 * Holds the Dutch texts for per diem rates: listing, importing, editing and deleting them. Most
 * entries are plain strings; the delete texts return singular and plural forms, and the edit
 * subtitles insert the destination. The help link comes from CONST, so its address is not repeated
 * in the translation.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const perDiem = {
    amount: 'Bedrag',
    areYouSureDelete: () => ({
        one: 'Weet je zeker dat je dit tarief wilt verwijderen?',
        other: 'Weet je zeker dat je deze tarieven wilt verwijderen?',
    }),
    deletePerDiemRate: 'Dagvergoedingstarief verwijderen',
    deleteRates: () => ({one: 'Verwijder tarief', other: 'Tarieven verwijderen'}),
    // Warns about reach: changing the currency for one destination changes it for every subrate
    // under that destination, as the destination text below also says.
    editCurrencySubtitle: ({destination}) =>
        `Als je deze valuta wijzigt, geldt dat voor alle subtarieven van de dagvergoeding ${destination}.`,
    editDestinationSubtitle: ({destination}) =>
        `Als je deze bestemming wijzigt, geldt dat voor alle subtarieven van de dagvergoeding ${destination}.`,
    editPerDiemRate: 'Dagvergoedingstarief bewerken',
    editPerDiemRates: 'Dagvergoedingstarieven bewerken',
    emptyList: {
        subtitle:
            'Stel dagvergoedingstarieven in om de dagelijkse uitgaven van werknemers te beheersen. Importeer om te beginnen tarieven uit een spreadsheet.',
        title: 'Dagvergoeding',
    },
    findPerDiemRate: 'Dagvergoedingstarief zoeken',
    importPerDiemRates: 'Dagvergoedingstarieven importeren',
    // The result contains markup, so it has to be shown by a component that renders these tags; as
    // plain text the user would see them literally. The link target is read from CONST on each
    // call.
    subtitle: () =>
        `<muted-text>Stel dagvergoedingstarieven in om de dagelijkse uitgaven van werknemers te beheersen. <a href="${CONST.DEEP_DIVE_PER_DIEM}">Meer informatie</a>.</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
