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
    editCurrencySubtitle: ({destination}) =>
        `Het bijwerken van deze valuta zal het veranderen voor alle ${destination} dagvergoeding subtarieven.`,
    editDestinationSubtitle: ({destination}) =>
        `Het bijwerken van deze bestemming zal het wijzigen voor alle ${destination} dagvergoedingssubtarieven.`,
    editPerDiemRate: 'Dagvergoedingstarief bewerken',
    editPerDiemRates: 'Dagvergoedingstarieven bewerken',
    emptyList: {
        subtitle:
            'Stel dagvergoedingstarieven in om de dagelijkse uitgaven van werknemers te beheersen. Importeer om te beginnen tarieven uit een spreadsheet.',
        title: 'Dagvergoeding',
    },
    findPerDiemRate: 'Dagvergoedingstarief zoeken',
    importPerDiemRates: 'Dagvergoedingstarieven importeren',
    subtitle: () =>
        `<muted-text>Stel dagvergoedingstarieven in om de dagelijkse uitgaven van werknemers te beheersen. <a href="${CONST.DEEP_DIVE_PER_DIEM}">Meer informatie</a>.</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
