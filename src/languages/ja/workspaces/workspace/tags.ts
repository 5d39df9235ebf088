/*
 * Supplies the Japanese text for managing tags, both as a single list and on several levels. It
 * covers editing, enabling, requiring, importing and deleting tags, along with the messages for
 * actions that are not allowed. Some entries are plain strings and others return markup with
 * links, so the place that shows an entry has to know which kind it gets.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The numbered prompts in the two warning groups are pieces of one running text and must be joined
 * in order. In switchSingleToMultiLevelTagWarning, prompt2 to prompt4 read as a single sentence,
 * so rewording one piece means checking the grammar of its neighbours. The leading spaces in
 * overrideMultiTagWarning are part of the text.
 */
export const tags = {
    addTag: 'タグを追加',
    approverDescription: '承認者',
    cannotDeleteOrDisableAllTags: {
        description: 'このワークスペースではタグが必須のため、1つ以上のタグを有効にしておく必要があります。',
        title: 'すべてのタグを削除または無効にすることはできません',
    },
    cannotMakeAllTagsOptional: {
        description: 'ワークスペースの設定でタグが必須のため、1つ以上のタグを必須にしておく必要があります。',
        title: 'すべてのタグを任意にすることはできません',
    },
    cannotMakeTagListRequired: {
        description: 'タグリストを必須にできるのは、複数のタグレベルが設定されている場合のみです。',
        title: 'タグリストを必須にできません',
    },
    configureMultiLevelTags: 'マルチレベルタグに使うタグのリストを設定します。',
    customTagName: 'カスタムタグ名',
    deleteFailureMessage: 'タグの削除中にエラーが発生しました。もう一度お試しください',
    deleteTag: 'タグを削除',
    deleteTagConfirmation: 'このタグを削除してもよろしいですか？',
    deleteTags: 'タグを削除',
    deleteTagsConfirmation: 'これらのタグを削除してもよろしいですか？',
    // Two links with different sources: the help page comes from CONST, the spreadsheet link from
    // the caller.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text><a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">依存タグ</a>を使用しています。タグを更新するには、<a href="${importSpreadsheetLink}">スプレッドシートを再インポート</a>してください。</muted-text>`,
    disableTag: 'タグを無効にする',
    disableTags: 'タグを無効にする',
    editTag: 'タグを編集',
    editTags: 'タグを編集',
    emptyTags: {
        subtitle: 'タグを追加して、プロジェクト、場所、部門などを追跡しましょう。',
        // Opens with the same sentence as the plain subtitle above and adds a link on file format.
        // Change both together.
        subtitleHTML: () =>
            `<muted-text><centered-text>タグを追加して、プロジェクト、場所、部門などを追跡しましょう。インポートするファイルの形式については、<a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">こちらをご覧</a>ください。</centered-text></muted-text>`,
        // Meant for tags that come from an accounting connection: it sends the reader to the
        // accounting page instead of suggesting that tags be added.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>タグは現在、会計接続からインポートされています。変更するには<a href="${accountingPageURL}">会計</a>に移動してください。</centered-text></muted-text>`,
        title: 'タグはまだありません',
    },
    enableTag: 'タグを有効にする',
    enableTags: 'タグを有効にする',
    existingTagError: 'この名前のタグはすでに存在します',
    findTag: 'タグを検索',
    genericFailureMessage: 'タグの更新中にエラーが発生しました。もう一度お試しください',
    glCode: 'GLコード',
    importMultiLevelTags: {
        firstRowTitle: '1行目は各タグリストのタイトル',
        glAdjacentColumn: '隣の列にGLコードがある',
        independentTags: '独立したタグとして扱う',
    },
    importMultiLevelTagsSupportingText: 'タグのプレビューです。問題がなければ、下をクリックしてインポートしてください。',
    importTags: 'タグをインポート',
    importTagsSupportingText: '1種類または複数の種類のタグで経費を分類します。',
    // connectionName is the visible link text and settingsLink its target.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `以下のタグは<a href="${settingsLink}">${connectionName}の設定</a>からインポートされています。`,
    // The asterisks mark emphasis and belong to the message: a count of 3 yields "*3列*".
    importedTagsMessage: ({columnCounts}) =>
        `スプレッドシートに*${columnCounts}列*が見つかりました。タグ名を含む列の横で*名前*を選択してください。タグの状態を指定する列の横で*有効*を選択することもできます。`,
    invalidTagNameError: 'タグ名に0は使用できません。別の値を入力してください。',
    notRequireTags: '必須にしない',
    overrideMultiTagWarning: {
        prompt1: 'よろしいですか？',
        prompt2: ' 既存のタグは上書きされますが、先に',
        prompt3: ' バックアップをダウンロード',
        prompt4: ' できます。',
        title: 'タグをインポート',
    },
    requireTag: 'タグを必須にする',
    requireTags: 'タグを必須にする',
    requiresTag: 'すべての経費でタグを必須にする',
    subtitle: 'タグを使うと、費用をより細かく分類できます。',
    switchSingleToMultiLevelTagWarning: {
        prompt1: 'タグレベルを切り替えると、現在のタグはすべて消去されます。',
        prompt2: '先にタグをエクスポートして',
        prompt3: 'バックアップをダウンロード',
        prompt4: 'することをおすすめします。タグレベルの',
        prompt5: '詳細はこちら',
        prompt6: 'をご覧ください。',
        title: 'タグレベルを切り替える',
    },
    // The singular is a finished string but the plural is a function of the count, so other(5)
    // gives "5 タグ".
    tagCount: () => ({one: '1 タグ', other: (count) => `${count} タグ`}),
    tagLevel: {
        multiLevel: 'マルチレベルタグ',
        singleLevel: '単一レベルのタグ',
    },
    tagName: 'タグ名',
    tagRequiredError: 'タグ名は必須です',
    tagRules: 'タグルール',
    trackBillable: '請求対象の経費を追跡',
    updateGLCodeFailureMessage: 'GLコードの更新中にエラーが発生しました。もう一度お試しください',
} satisfies TranslationTable['workspace']['tags'];
