/*
 * Supplies the Japanese text for per diem rates: editing, deleting, searching and importing them,
 * plus the empty state. Fixed labels are plain strings, and texts that need a destination, a
 * plural form or a help link are functions.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const perDiem = {
    amount: '金額',
    // Here the two plural forms differ: "この" for one rate and "これらの" for several.
    areYouSureDelete: () => ({one: 'このレートを削除してもよろしいですか？', other: 'これらのレートを削除してもよろしいですか？'}),
    deletePerDiemRate: '日当料金を削除',
    deleteRates: () => ({one: 'レートを削除', other: 'レートを削除'}),
    // Warns that the edit reaches all subrates of the destination, not just the one being viewed.
    editCurrencySubtitle: ({destination}) => `この通貨を更新すると、${destination}の日当のすべてのサブレートに反映されます。`,
    editDestinationSubtitle: ({destination}) => `この目的地を更新すると、${destination}の日当のすべてのサブレートに反映されます。`,
    editPerDiemRate: '日当料金を編集',
    editPerDiemRates: '日当料金を編集',
    emptyList: {
        subtitle: '日当料金を設定して、従業員の1日あたりの支出を管理します。まずはスプレッドシートから料金をインポートしましょう。',
        title: '日当',
    },
    findPerDiemRate: '日当料金を検索',
    importPerDiemRates: '日当料金をインポート',
    // Returns markup rather than plain text, so it must be shown by something that renders the
    // tags and the link.
    subtitle: () =>
        `<muted-text>日当料金を設定して、従業員の1日あたりの支出を管理します。<a href="${CONST.DEEP_DIVE_PER_DIEM}">詳しくはこちら</a>。</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
