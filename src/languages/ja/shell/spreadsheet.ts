/*
 * Japanese texts for importing a spreadsheet, from choosing the file through mapping its columns
 * to the result. Fixed sentences are plain strings, while those that need a link, a field name or
 * a count are functions. The result messages choose their wording by count, because the counter
 * words for a single item differ from the general ones in several of them.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const spreadsheet = {
    chooseSpreadsheet: '<muted-link>インポートするスプレッドシートを選択してください。対応形式: .csv, .txt, .xls、.xlsx</muted-link>',
    // Replaces the list of file extensions in `chooseSpreadsheet` with a link to the article on
    // multi-level tags.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>インポートするスプレッドシートを選択してください。対応ファイル形式の<a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">詳細</a></muted-link>`,
    column: ({name}) => `列 ${name}`,
    downloadCSV: 'CSVをダウンロード',
    downloadFailed: 'ダウンロードに失敗しました',
    dragAndDrop:
        '<muted-link>スプレッドシートをここにドラッグ＆ドロップするか、下でファイルを選択してください。対応形式: .csv, .txt, .xls、.xlsx</muted-link>',
    dragAndDropMultiLevelTag: () =>
        `<muted-link>スプレッドシートをここにドラッグ＆ドロップするか、下でファイルを選択してください。対応ファイル形式の<a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">詳細</a></muted-link>`,
    // Concerns a mapped field with blank cells, whereas `fieldNotMapped` is for a required field
    // that no column was assigned to.
    emptyMappedField: ({fieldName}) => `おっと！フィールド（"${fieldName}"）に空の値があります。確認して、もう一度お試しください。`,
    fieldNotMapped: ({fieldName}) =>
        `おっと！必須フィールド（"${fieldName}"）がマッピングされていません。確認して、もう一度お試しください。`,
    fileContainsHeader: 'ファイルに列ヘッダーを含む',
    import: 'スプレッドシートをインポート',
    // Only exactly 1 takes the first branch, so 0 is written out as a number like any larger
    // count.
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories === 1 ? '1 カテゴリが追加されました。' : `${categories} カテゴリが追加されました。`,
    importDescription: 'インポートした各列の横にあるドロップダウンから、マッピングするフィールドを選択してください。',
    importFailedDescription:
        'すべてのフィールドが正しく入力されていることを確認して、もう一度お試しください。問題が続く場合はValetorにお問い合わせください。',
    importFailedTitle: 'インポートに失敗しました',
    // Returns both plural forms instead of a finished sentence, so the count is supplied
    // afterwards to `other`.
    importMemberConfirmation: () => ({
        one: 'このアップロードで追加される新しいワークスペースメンバーの詳細を以下で確認してください。既存のメンバーの役割は更新されず、招待メッセージも送信されません。',
        other: (count) =>
            `このアップロードで追加される${count}人の新しいワークスペースメンバーの詳細を以下で確認してください。既存のメンバーの役割は更新されず、招待メッセージも送信されません。`,
    }),
    // The combined case must be tested first; otherwise an import that both added and updated
    // members would report just one of the two.
    importMembersSuccessfulDescription: ({added, updated}) => {
        if (added && updated) {
            return `${added} メンバーが追加され、${updated} メンバーが更新されました。`;
        }
        // From here at most one count is non-zero, since zero and a missing value both fail these
        // tests. With `added` 0 and `updated` 3 the result names 3 updated members.
        if (updated) {
            return updated === 1 ? '1名のメンバーが更新されました。' : `${updated} 人のメンバーが更新されました。`;
        }
        if (added) {
            return added === 1 ? '1人のメンバーが追加されました。' : `${added} 人のメンバーが追加されました。`;
        }
        // Reached when both counts are zero or missing.
        return 'メンバーが追加または更新されていません。';
    },
    importMultiLevelTagsSuccessfulDescription: 'マルチレベルタグが追加されました。',
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? '1つの日当料金が追加されました。' : `${rates}件の日当料金が追加されました。`,
    importSpreadsheet: 'スプレッドシートをインポート',
    importSpreadsheetLibraryError:
        'スプレッドシートのモジュールを読み込めませんでした。インターネット接続を確認して、もう一度お試しください。',
    importSuccessfulTitle: 'インポートが完了しました',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 つのタグが追加されました。' : `${tags} タグが追加されました。`),
    invalidFileMessage:
        'アップロードしたファイルは空か、無効なデータを含んでいます。形式が正しく、必要な情報が含まれていることを確認してから、もう一度アップロードしてください。',
    // Names both the field and the rejected value, so the reader can find the cell.
    invalidMappedField: ({fieldName, value}) =>
        `おっと！フィールド（"${fieldName}"）に "${value}" は使用できません。確認して、もう一度お試しください。`,
    roles: {approveTo: '転送先', ignore: '無視', submitTo: '提出先'},
    // The reverse of `fieldNotMapped`: one field was assigned to several columns.
    singleFieldMultipleColumns: ({fieldName}) =>
        `おっと！1つのフィールド（「${fieldName}」）が複数の列にマッピングされています。確認して、もう一度お試しください。`,
    sizeNotMet: 'ファイルサイズは0バイトより大きい必要があります',
    upload: 'スプレッドシートをアップロード',
} satisfies TranslationTable['spreadsheet'];
