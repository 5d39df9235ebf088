/*
 * Builds the Simplified Chinese sentences that describe changes to a workspace's settings,
 * categories, tags, taxes and rates. Entries whose old or new value may be absent mostly go
 * through change, which chooses between set, changed and removed and uses previously for the
 * closing remark. The others use fixed sentences and expect their values to be present. Words that
 * arrive as identifiers pass through inChinese, and people are named through person.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import type {TranslationTable} from '@src/languages/types';
import {inChinese, joinNames} from '../shell/wording';

/**
 * Gives the bracketed remark about the old value, or an empty string, so callers can append it
 * without checking first. The full-width brackets need no space before them.
 */
function previously(value?: string | number) {
    return isSet(value) ? `（之前为 "${value}"）` : '';
}

/**
 * Requires a subject that reads well after both "将" and "移除了", since it is placed directly behind
 * either.
 */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    // An unset new value means removal, and is tested first so that the sentence below never
    // quotes a missing value.
    if (!isSet(newValue)) {
        return `移除了${subject}${previously(oldValue)}`;
    }
    // With old 30 and new 60 the result is 将…更改为 "60"（之前为 "30"）; without an old value it is 将…设置为
    // "60" and the remark disappears. Both parts rely on the same isSet test, so verb and remark
    // always agree.
    return `将${subject}${isSet(oldValue) ? '更改' : '设置'}为 "${newValue}"${previously(oldValue)}`;
}

export const workspaceActions = {
    addCategory: ({categoryName}) => `添加了类别 "${categoryName}"`,
    addTag: ({tagListName, tagName}) => `将标签 "${tagName}" 添加到列表 "${tagListName}"`,
    addTax: ({taxName}) => `添加了税项 "${taxName}"`,
    addedReportFieldOption: ({fieldName, optionName}) => `将选项 "${optionName}" 添加到报告字段 "${fieldName}"`,
    approvalMode: '审批模式',
    defaultCurrency: '默认货币',
    deleteCategory: ({categoryName}) => `移除了类别 "${categoryName}"`,
    deleteMultipleTags: ({count, tagListName}) => `从列表 "${tagListName}" 中移除了${count}个标签`,
    deleteTag: ({tagListName, tagName}) => `从列表 "${tagListName}" 中移除了标签 "${tagName}"`,
    deleteTax: ({taxName}) => `移除了税项 "${taxName}"`,
    // The values are compared with the string 'true', so a boolean true would read as disabled.
    preventSelfApproval: ({oldValue, newValue}) =>
        `已${newValue === 'true' ? '启用' : '禁用'}“防止自我批准”（之前为${oldValue === 'true' ? '启用' : '禁用'}）`,
    // Both plural forms share one text, built once: Chinese needs no different wording for one or
    // several submitters, and joinNames handles the list.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const text = `已将你从${joinNames(submittersNames)}的审批流程和费用聊天中移除。之前提交的报告仍将在你的收件箱中可供审批。`;
        return {one: text, other: text};
    },
    removedReportFieldOption: ({fieldName, optionName}) => `从报告字段 "${fieldName}" 中移除了选项 "${optionName}"`,
    setCategoryName: ({oldName, newName}) => `将类别 "${oldName}" 重命名为 "${newName}"`,
    // The setting's name is supplied by the caller in fieldName and inserted untranslated, so it
    // must already be in Chinese.
    updateApprovalMode: ({oldValue, newValue, fieldName}) => `将${fieldName}更改为 "${newValue}"（之前为 "${oldValue}"）`,
    // The email comes before the name in each call to person; swapping them would go unnoticed by
    // the compiler if both are strings.
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}) =>
        `将${inChinese(field)} "${name}" 的审批人更改为 ${person(newApproverEmail, newApproverName)}（之前为 ${person(oldApproverEmail, oldApproverName)}）`,
    // The old value alone is enough, because the setting has two states: if a description was
    // required, it is now optional, and the reverse.
    updateAreCommentsRequired: ({oldValue, categoryName}) =>
        `将类别 "${categoryName}" 的描述更改为${oldValue ? '选填（之前为必填）' : '必填（之前为选填）'}`,
    // Takes the state before the change, so a true oldValue means the category has just been
    // disabled. updateTagEnabled and updateCustomUnitTaxEnabled take the state after it instead.
    updateCategory: ({oldValue, categoryName}) => `已${oldValue ? '禁用' : '启用'}类别 "${categoryName}"`,
    // Only the old value may be absent here; there is no wording for a removed limit type, so
    // newValue must be given.
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}) =>
        `将类别 "${categoryName}" 的限额类型更改为 "${newValue}"${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}) => change(`类别 "${categoryName}" 的GL代码`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}) =>
        `将类别 "${categoryName}" 的收据要求更改为 "${newValue}"${previously(oldValue)}`,
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}) =>
        change(`类别 "${categoryName}" 的最高金额`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}) => change(`类别 "${categoryName}" 的工资代码`, oldValue, newValue),
    updateCustomUnit: ({customUnitName, oldValue, newValue, updatedField}) =>
        `将${inChinese(customUnitName)}的${inChinese(updatedField)}更改为 "${newValue}"（之前为 "${oldValue}"）`,
    updateCustomUnitTaxEnabled: ({newValue}) => `已${newValue ? '启用' : '禁用'}距离费率的税款跟踪`,
    updateDescription: ({oldValue, newValue}) => change('此工作区的描述', oldValue, newValue),
    updateMaxExpenseAge: ({oldValue, newValue}) => change('费用的最长期限（天）', oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => change('需要提供收据的金额门槛', oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}) => change('每月报告提交日期', oldValue, newValue),
    // Describes switching one option or several at once. The count defaults to 0, so a call
    // without it names the single option.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const verb = allEnabled ? '已启用' : '已禁用';
        // A count of 2 gives "已启用报告字段 … 的所有选项". A count of 1 or 0 names the option and adds that
        // all options now share that state, which is why verb is used twice.
        return toggledOptionsCount > 1
            ? `${verb}报告字段 "${fieldName}" 的所有选项`
            : `${verb}报告字段 "${fieldName}" 的选项 "${optionName}"，现在所有选项均${verb}`;
    },
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `将报告字段 "${fieldName}" 的默认值设置为 "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `已${optionEnabled ? '启用' : '禁用'}报告字段 "${fieldName}" 的选项 "${optionName}"`,
    // The subject combines list, tag and translated field name, which leaves change to decide
    // whether the field was set, changed or removed.
    updateTag: ({tagListName, tagName, oldValue, newValue, updatedField}) =>
        change(`列表 "${tagListName}" 中标签 "${tagName}" 的${inChinese(updatedField)}`, oldValue, newValue),
    updateTagEnabled: ({tagListName, tagName, enabled}) => `已${enabled ? '启用' : '禁用'}列表 "${tagListName}" 中的标签 "${tagName}"`,
    updateTagName: ({tagListName, oldName, newName}) => `将列表 "${tagListName}" 中的标签 "${oldName}" 重命名为 "${newName}"`,
    // The sentence depends on which field changed. For a rename taxName is not used, since the old
    // and new values are themselves the names.
    updateTax: ({taxName, oldValue, newValue, updatedField}) => {
        switch (updatedField) {
            case 'name':
                // Null or undefined becomes an empty pair of quotes, while 0 would still be shown.
                return `将税项 "${oldValue ?? ''}" 重命名为 "${newValue ?? ''}"`;
            case 'code':
            case 'rate':
                // Code and rate differ in one word: a rate going from "5%" to "6%" reads 的税率从 "5%"
                // 更改为 "6%".
                return `将税项 "${taxName}" 的${updatedField === 'code' ? '代码' : '税率'}从 "${oldValue ?? ''}" 更改为 "${newValue ?? ''}"`;
            case 'enabled':
                // As with categories, the earlier state decides: a truthy oldValue means the tax
                // was just disabled.
                return `已${oldValue ? '禁用' : '启用'}税项 "${taxName}"`;
            default:
                // An unknown field yields an empty text rather than a misleading one, so a caller
                // must be ready for nothing to show.
                return '';
        }
    },
    // Both the unit and the changed field are translated, but the rate's own name is quoted as the
    // user wrote it.
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, updatedField, oldValue, newValue}) =>
        `将${inChinese(customUnitName)}费率 "${customUnitRateName}" 的${inChinese(updatedField)}更改为 "${newValue}"（之前为 "${oldValue}"）`,
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, oldValue, newValue}) =>
        change(`距离费率 "${customUnitRateName}" 的可抵扣税款部分`, oldValue, newValue),
    // A missing old value is passed on unformatted, so that change can recognise it as unset;
    // formatting it first would turn it into text and bring back the remark about the previous
    // value. The new value is formatted unconditionally.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, oldValue, newValue, oldTaxPercentage, newTaxPercentage}) =>
        change(
            `距离费率 "${customUnitRateName}" 的税率`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}) => change(`类别 "${categoryName}" 的描述提示`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) => `将自动提交频率更改为 "${newFrequency}"（之前为 "${oldFrequency}"）`,
    workspaceName: '此工作区的名称',
} satisfies TranslationTable['workspaceActions'];
