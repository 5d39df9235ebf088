/*
 * Builds the Japanese sentences that report changes made to a workspace, such as edits to
 * categories, tags, taxes, report fields, rates and approval settings. Entries receive the old and
 * new values and return finished text. Many hand their subject to change, which chooses between
 * set, changed and removed, and change in turn uses previously to append the old value. Entries
 * with on/off values choose their words directly, and some of them work out the new state from the
 * old one.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {inJapanese, joinNames} from '../shell/wording';

/**
 * Returns an empty string when there is no old value, so callers can append the result without a
 * check of their own.
 */
function previously(value?: string | number) {
    return isSet(value) ? `（以前は "${value}"）` : '';
}

/**
 * The subject must come without a particle, because を is added here. For "経費の最大経過日数" going from 30
 * to 60, the result is 経費の最大経過日数を "60" に変更しました（以前は "30"）.
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    // A missing new value means removal, and this has to be tested first or the sentence below
    // would quote an undefined value.
    if (!isSet(newValue)) {
        return `${subject}を削除しました${previously(oldValue)}`;
    }
    // Without an old value the verb becomes 設定 instead of 変更, and the note about the earlier value
    // disappears.
    return `${subject}を "${newValue}" に${isSet(oldValue) ? '変更' : '設定'}しました${previously(oldValue)}`;
}

export const workspaceActions = {
    addCategory: ({categoryName}) => `カテゴリ "${categoryName}" を追加しました`,
    addTag: ({tagListName, tagName}) => `タグ "${tagName}" をリスト "${tagListName}" に追加しました`,
    addTax: ({taxName}) => `税 "${taxName}" を追加しました`,
    addedReportFieldOption: ({fieldName, optionName}) => `選択肢 "${optionName}" をレポートフィールド "${fieldName}" に追加しました`,
    approvalMode: '承認モード',
    defaultCurrency: 'デフォルト通貨',
    deleteCategory: ({categoryName}) => `カテゴリ "${categoryName}" を削除しました`,
    deleteMultipleTags: ({count, tagListName}) => `リスト "${tagListName}" から${count}件のタグを削除しました`,
    deleteTag: ({tagListName, tagName}) => `タグ "${tagName}" をリスト "${tagListName}" から削除しました`,
    deleteTax: ({taxName}) => `税 "${taxName}" を削除しました`,
    // The values are compared with the string 'true', so anything else, even the boolean true,
    // reads as disabled.
    preventSelfApproval: ({oldValue, newValue}) =>
        `「自己承認を防ぐ」を${newValue === 'true' ? '有効' : '無効'}にしました（以前は${oldValue === 'true' ? '有効' : '無効'}）`,
    // Both plural forms share the opening sentence, built once from the joined submitter names.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const removal = `${joinNames(submittersNames)}の承認ワークフローと経費チャットからあなたを削除しました。`;
        return {
            one: `${removal}以前に提出されたレポートは、引き続き受信トレイで承認可能です。`,
            other: `${removal}以前に提出されたレポートは、引き続きあなたの受信トレイで承認可能です。`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}) => `選択肢 "${optionName}" をレポートフィールド "${fieldName}" から削除しました`,
    setCategoryName: ({oldName, newName}) => `カテゴリ "${oldName}" の名前を "${newName}" に変更しました`,
    // Does not go through change, so it speaks of a change even when no old value is known; only
    // the closing note is dropped.
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `${fieldName}を "${newValue}" に変更しました${previously(oldValue)}`,
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `${inJapanese(field)} "${name}" の承認者を${person(newApproverEmail, newApproverName)}に変更しました（以前は${person(oldApproverEmail, oldApproverName)}）`,
    // oldValue is the state before the change: if it was truthy, the description was required and
    // has now become optional.
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `カテゴリ "${categoryName}" の説明を${oldValue ? '任意に変更しました（以前は必須）' : '必須に変更しました（以前は任意）'}`,
    // Only the old state is passed, so the new one is its opposite: a category that was enabled is
    // reported as disabled.
    updateCategory: ({oldValue, categoryName}) => `カテゴリ "${categoryName}" を${oldValue ? '無効' : '有効'}にしました`,
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `カテゴリ "${categoryName}" の制限タイプを "${newValue}" に変更しました${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) => change(`カテゴリ "${categoryName}" のGLコード`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `カテゴリ "${categoryName}" の領収書の要件を "${newValue}" に変更しました${previously(oldValue)}`,
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`カテゴリ "${categoryName}" の最大金額`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) =>
        change(`カテゴリ "${categoryName}" の給与コード`, oldValue, newValue),
    // The unit name and the field name both pass through inJapanese before they enter the
    // sentence, while the values are quoted as given.
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `${inJapanese(customUnitName)}の${inJapanese(updatedField)}を "${newValue}" に変更しました${previously(oldValue)}`,
    // Reads the new state directly, unlike updateCategory, which inverts the old one.
    updateCustomUnitTaxEnabled: ({newValue}) => `距離レートの税の追跡を${newValue ? '有効' : '無効'}にしました`,
    updateDescription: ({oldValue, newValue}) => change('このワークスペースの説明', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change('経費の最大経過日数', oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => change('領収書が必要になる金額', oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}) => change('毎月のレポート提出日', oldValue, newValue),
    // With 2 or more options toggled, the text says that all were switched. With 1, or with no
    // count given, it names the single option and adds that all options now share that state.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = allEnabled ? '有効' : '無効';
        return toggledOptionsCount > 1
            ? `レポートフィールド "${fieldName}" のすべての選択肢を${state}にしました`
            : `レポートフィールド "${fieldName}" の選択肢 "${optionName}" を${state}にし、すべての選択肢が${state}になりました`;
    },
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) =>
        `レポートフィールド "${fieldName}" のデフォルト値を "${defaultValue}" に設定しました`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `レポートフィールド "${fieldName}" の選択肢 "${optionName}" を${optionEnabled ? '有効' : '無効'}にしました`,
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`リスト "${tagListName}" のタグ "${tagName}" の${inJapanese(updatedField)}`, oldValue, newValue),
    updateTagEnabled: ({tagListName, tagName, enabled}) =>
        `リスト "${tagListName}" のタグ "${tagName}" を${enabled ? '有効' : '無効'}にしました`,
    updateTagName: ({tagListName, oldName, newName}) => `リスト "${tagListName}" のタグ "${oldName}" の名前を "${newName}" に変更しました`,
    // The sentence depends on which field changed, and an unknown field gives an empty string. The
    // ?? '' fallbacks keep "undefined" out of the quotes.
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        switch (updatedField) {
            case 'name':
                // Uses the old name instead of taxName, since the name itself is what changed.
                return `税 "${oldValue ?? ''}" の名前を "${newValue ?? ''}" に変更しました`;
            case 'code':
            case 'rate':
                return `税 "${taxName}" の${updatedField === 'code' ? 'コード' : '税率'}を "${oldValue ?? ''}" から "${newValue ?? ''}" に変更しました`;
            case 'enabled':
                // As with categories, the old state is inverted: a truthy oldValue means the tax
                // has just been disabled.
                return `税 "${taxName}" を${oldValue ? '無効' : '有効'}にしました`;
            default:
                return '';
        }
    },
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `${inJapanese(customUnitName)}レート "${customUnitRateName}" の${inJapanese(updatedField)}を "${newValue}" に変更しました${previously(oldValue)}`,
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`距離レート "${customUnitRateName}" の税の還付対象額`, oldValue, newValue),
    // An empty or missing old value skips withPercentage and reaches change unformatted, so that
    // change can still tell that nothing was set before.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `距離レート "${customUnitRateName}" の税率`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) => change(`カテゴリ "${categoryName}" の説明のヒント`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `自動提出の頻度を "${newFrequency}" に変更しました${previously(oldFrequency)}`,
    workspaceName: 'このワークスペースの名前',
} satisfies TranslationTable['workspaceActions'];
