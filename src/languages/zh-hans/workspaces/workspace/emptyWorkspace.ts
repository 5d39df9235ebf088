/*
 * Supplies the fixed Simplified Chinese texts shown when a user has no workspace, including a
 * short list of what one offers.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyWorkspace = {
    createAWorkspaceCTA: '开始使用',
    description: '房间是多人讨论和协作的好地方。创建或加入工作区，即可开始协作',
    features: {
        companyCards: '管理公司卡',
        reimbursements: '为员工报销',
        trackAndDaruzuz: '跟踪并收集收据',
    },
    notFound: '未找到工作区',
    subtitle: '跟踪收据、报销费用、管理差旅、发送发票等。',
    title: '您没有任何工作区',
} satisfies TranslationTable['workspace']['emptyWorkspace'];
