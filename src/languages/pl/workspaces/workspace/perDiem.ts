/*
 * Supplies the Polish texts for per diem rates: importing, finding, editing and deleting them.
 * CONST is needed only for the help link in the subtitle.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const perDiem = {
    amount: 'Kwota',
    // Receives no count; it returns both forms and the caller picks one.
    areYouSureDelete: () => ({one: 'Czy na pewno chcesz usunąć tę stawkę?', other: 'Czy na pewno chcesz usunąć te stawki?'}),
    deletePerDiemRate: 'Usuń stawkę diety',
    deleteRates: () => ({one: 'Usuń stawkę', other: 'Usuń stawki'}),
    editCurrencySubtitle: ({destination}) => `Aktualizacja tej waluty zmieni ją dla wszystkich substawek diet ${destination}.`,
    editDestinationSubtitle: ({destination}) =>
        `Aktualizacja tego miejsca docelowego zmieni je dla wszystkich substawek diety ${destination}.`,
    editPerDiemRate: 'Edytuj stawkę diety',
    editPerDiemRates: 'Edytuj stawki diety',
    emptyList: {
        subtitle: 'Ustaw stawki diety, aby kontrolować dzienne wydatki pracowników. Na początek zaimportuj je z arkusza.',
        title: 'Per diem',
    },
    findPerDiemRate: 'Znajdź stawkę diety',
    importPerDiemRates: 'Importuj stawki diety',
    // Returns markup, not plain text, so it needs a renderer that understands these tags.
    // emptyList.subtitle opens with the same sentence but has no link.
    subtitle: () =>
        `<muted-text>Ustaw stawki diety, aby kontrolować dzienne wydatki pracowników. <a href="${CONST.DEEP_DIVE_PER_DIEM}">Dowiedz się więcej</a>.</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
