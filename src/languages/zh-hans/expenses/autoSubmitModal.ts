/*
 * Tells the user in Chinese that expenses were submitted once their warnings cleared, and that
 * pending card expenses moved to a separate report.
 */
import type {TranslationTable} from '@src/languages/types';

export const autoSubmitModal = {
    description: '所有警告和违规均已清除，因此：',
    pendingExpensesDescription: '任何未处理的卡片费用已被移至单独的报告中，直到它们被记录。',
    pendingExpensesTitle: '待处理的费用已移动',
    submittedExpensesDescription: '这些费用已发送给您的审批人，批准前仍可编辑。',
    submittedExpensesTitle: '这些费用已提交',
    title: '已全部处理并提交！',
} satisfies TranslationTable['autoSubmitModal'];
