/*
 * Offers to deactivate a compromised virtual card for good and replace it.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: '停用卡片',
    description: '如果您的虚拟卡信息被盗或泄露，我们将永久停用现有的卡，并为您提供新的虚拟卡和卡号。',
    reportVirtualCardFraud: '举报虚拟卡欺诈',
    title: '举报虚拟卡欺诈',
} satisfies TranslationTable['reportFraudPage'];
