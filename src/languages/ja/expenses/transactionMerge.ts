/*
 * Supplies the Japanese texts for merging two expenses, from choosing the expense through receipt
 * and details to the final confirmation. Two list-page entries build links from CONST when called.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: '経費をマージ',
        header: '詳細を確認',
        pageTitle: '保持する内容を確認してください。保持しない内容は削除されます。',
    },
    detailsPage: {
        header: '詳細を選択',
        noDifferences: '取引の間に違いはありません',
        pageTitle: '保持する内容を選択してください:',
        pleaseSelectAttendees: '参加者を選択してください',
        // The field name opens the sentence, so it should arrive already in Japanese.
        pleaseSelectError: ({field}) => `${field}を選択してください`,
        selectAllDetailsError: '続行する前にすべての項目を選択してください。',
    },
    listPage: {
        header: '経費をマージ',
        noEligibleExpenseFound: '対象となる経費が見つかりません',
        // The nested text tags wrap the whole sentence and must close in reverse order.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>この経費とマージできる経費はありません。詳しくは<a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">マージ可能な経費</a>をご覧ください。</centered-text></muted-text>`,
        // Here the link explains which expenses qualify, while the bold reportName is the merge
        // target.
        selectTransactionToMerge: ({reportName}) =>
            `<a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">マージ対象の経費</a>を選択してください。マージ先: <strong>${reportName}</strong>.`,
    },
    receiptPage: {
        header: '領収書を選択',
        pageTitle: '保持する領収書を選択してください:',
    },
} satisfies TranslationTable['transactionMerge'];
