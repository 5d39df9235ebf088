/*
 * Provides the Brazilian Portuguese texts for per diem rates, from the empty state to editing and
 * deleting. Deletion texts return singular and plural forms, the edit subtitles insert a
 * destination, and the main subtitle builds markup around a help link taken from the shared
 * constants.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Checked against the shared table type, so dropping a required key or adding an unknown one fails
 * at compile time instead of showing up as a gap in the interface.
 */
export const perDiem = {
    amount: 'Quantia',
    // Both forms are returned on each call and no count is received; picking one is left to the
    // code that consumes the result.
    areYouSureDelete: () => ({
        one: 'Tem certeza de que deseja excluir esta taxa?',
        other: 'Tem certeza de que deseja excluir essas taxas?',
    }),
    deletePerDiemRate: 'Excluir taxa de diária',
    // Shorter companion to the confirmation above, with the same `one` and `other` shape.
    deleteRates: () => ({one: 'Excluir taxa', other: 'Excluir taxas'}),
    // Warns that the edit reaches beyond a single row: changing the currency affects all subrates
    // of the named destination.
    editCurrencySubtitle: ({destination}) => `Atualizar esta moeda irá alterá-la para todas as subtarifas de diária de ${destination}.`,
    // Here `destination` is the destination being edited, and the change is applied to all of its
    // subrates.
    editDestinationSubtitle: ({destination}) =>
        `Atualizar este destino irá alterá-lo para todas as subtarifas de diária de ${destination}.`,
    editPerDiemRate: 'Editar taxa de diária',
    editPerDiemRates: 'Editar taxas de diárias',
    emptyList: {
        subtitle:
            'Defina taxas de diárias para controlar os gastos diários dos funcionários. Para começar, importe as taxas de uma planilha.',
        title: 'Diárias',
    },
    findPerDiemRate: 'Buscar taxa de diária',
    importPerDiemRates: 'Importar taxas de diárias',
    // Being a function, it reads the link constant when called rather than when the module loads.
    // The result contains markup, so it needs a renderer that understands these tags, unlike the
    // plain `emptyList.subtitle`, which opens with the same sentence.
    subtitle: () =>
        `<muted-text>Defina taxas de diárias para controlar os gastos diários dos funcionários. <a href="${CONST.DEEP_DIVE_PER_DIEM}">Saiba mais</a>.</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
