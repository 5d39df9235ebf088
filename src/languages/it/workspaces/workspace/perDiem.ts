import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const perDiem = {
    amount: 'Importo',
    areYouSureDelete: () => ({
        one: 'Sei sicuro di voler eliminare questa tariffa?',
        other: 'Sei sicuro di voler eliminare queste tariffe?',
    }),
    deletePerDiemRate: 'Elimina tariffa di diaria',
    deleteRates: () => ({one: 'Elimina tariffa', other: 'Elimina tariffe'}),
    editCurrencySubtitle: ({destination}) =>
        `Aggiornare questa valuta la modificherà per tutte le sottotariffe di diaria di ${destination}.`,
    editDestinationSubtitle: ({destination}) =>
        `Aggiornare questa destinazione cambierà tutte le sottotariffe di diaria per ${destination}.`,
    editPerDiemRate: 'Modifica tariffa di diaria',
    editPerDiemRates: 'Modifica tariffe di diaria',
    emptyList: {
        subtitle:
            'Imposta le tariffe di diaria per controllare la spesa giornaliera dei dipendenti. Per iniziare, importale da un foglio di calcolo.',
        title: 'Per diem',
    },
    findPerDiemRate: 'Cerca tariffa di diaria',
    importPerDiemRates: 'Importa tariffe di diaria',
    subtitle: () =>
        `<muted-text>Imposta le tariffe di diaria per controllare la spesa giornaliera dei dipendenti. <a href="${CONST.DEEP_DIVE_PER_DIEM}">Scopri di più</a>.</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
