/*
 * Explains in Japanese what happened once warnings were cleared: expenses were submitted, while
 * pending card expenses moved to another report.
 */
import type {TranslationTable} from '@src/languages/types';

export const autoSubmitModal = {
    description: 'すべての警告と違反が解消されたため、次の処理を行いました:',
    pendingExpensesDescription: '保留中のカード経費は、確定するまで別のレポートに移動されています。',
    pendingExpensesTitle: '保留中の経費を移動しました',
    submittedExpensesDescription: 'これらの経費は承認者に送信されましたが、承認されるまでは編集できます。',
    submittedExpensesTitle: 'これらの経費を提出しました',
    title: 'すべてクリアし、送信しました！',
} satisfies TranslationTable['autoSubmitModal'];
