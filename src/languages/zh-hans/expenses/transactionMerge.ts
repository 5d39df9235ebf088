/*
 * Guides the merging of two expenses in Chinese, from choosing the expense through picking a
 * receipt and details to confirming. Details that are not kept are deleted, and the confirmation
 * title says so.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: '合并费用',
        header: '确认详情',
        pageTitle: '请确认要保留的详情。未保留的详情将被删除。',
    },
    detailsPage: {
        header: '选择详情',
        noDifferences: '这些交易之间没有差异',
        pageTitle: '选择要保留的详情：',
        pleaseSelectAttendees: '请选择参与者',
        // The field name is inserted after 请选择一个, so it should read as a noun.
        pleaseSelectError: ({field}) => `请选择一个${field}`,
        selectAllDetailsError: '继续前请选取所有详情。',
    },
    listPage: {
        header: '合并费用',
        noEligibleExpenseFound: '未找到可合并的费用',
        // Carries its own text styling tags and a help link, so it must be rendered as markup.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>您没有可与此费用合并的费用。<a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">详细了解</a>可合并的费用。</centered-text></muted-text>`,
        // Here the link text is part of the sentence itself, following the bold report name.
        selectTransactionToMerge: ({reportName}) =>
            `选择一笔可与 <strong>${reportName}</strong> <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">合并的费用</a>。`,
    },
    receiptPage: {
        header: '选择收据',
        pageTitle: '选择要保留的收据：',
    },
} satisfies TranslationTable['transactionMerge'];
