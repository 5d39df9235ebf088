/*
 * Supplies the Japanese text for managing tax rates: adding, editing, enabling and deleting them,
 * and choosing defaults. Limits such as the 0 to 100 percentage range appear only as error
 * messages, and the check itself is up to the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: 'レートを削除',
        deleteMultiple: 'レートを削除',
        disable: 'レートを無効にする',
        // Takes the plural shape although both forms match the single-rate label "disable".
        disableTaxRates: () => ({one: 'レートを無効にする', other: 'レートを無効にする'}),
        enable: 'レートを有効にする',
        enableTaxRates: () => ({one: 'レートを有効にする', other: 'レートを有効にする'}),
    },
    addRate: 'レートを追加',
    customTaxName: 'カスタム税名',
    // Despite its name, taxAmount is the number of taxes selected, not a sum of money: 3 gives
    // "3件の税を削除しても…".
    deleteMultipleTaxConfirmation: ({taxAmount}) => `${taxAmount}件の税を削除してもよろしいですか？`,
    deleteTaxConfirmation: 'この税を削除してもよろしいですか？',
    error: {
        createFailureMessage: '税率の作成中にエラーが発生しました。もう一度試すか、Valetorにお問い合わせください。',
        customNameRequired: 'カスタム税名は必須です',
        deleteFailureMessage: '税率の削除中にエラーが発生しました。もう一度試すか、Valetorにお問い合わせください。',
        taxCodeAlreadyExists: 'この税コードはすでに使用されています',
        taxRateAlreadyExists: 'この税の名前はすでに使用されています',
        updateFailureMessage: '税率の更新中にエラーが発生しました。もう一度試すか、Valetorにお問い合わせください。',
        updateTaxClaimableFailureMessage: '還付対象額は距離レートの金額未満にしてください',
        valuePercentageRange: '0～100の有効な割合を入力してください',
    },
    findTaxRate: '税率を検索',
    foreignDefault: '外貨のデフォルト',
    // Returns an anchor, so it has to be rendered as markup.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `以下の税金は<a href="${settingsLink}">${connectionName}の設定</a>からインポートされています。`,
    subtitle: '税の名前と税率を追加し、デフォルトを設定します。',
    taxCode: '税コード',
    taxRate: '税率',
    taxReclaimableOn: '税の還付対象額',
    updateTaxCodeFailureMessage: '税コードの更新中にエラーが発生しました。もう一度お試しください',
    value: '税率',
    workspaceDefault: 'ワークスペースの通貨デフォルト',
} satisfies TranslationTable['workspace']['taxes'];
