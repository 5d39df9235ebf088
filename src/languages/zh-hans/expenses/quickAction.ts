/*
 * Chinese labels for the quick action menu, including a notice for when the previous target is no
 * longer accessible.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: '分配任务',
    createReport: '创建报告',
    header: '快速操作',
    noLongerHaveReportAccess: '您已无法访问之前的快速操作目标。请在下方重新选择。',
    // `||` treats an empty name like a missing one, so both read 支付某人 ("pay someone").
    paySomeone: ({name} = {}) => `支付${name || '某人'}`,
    perDiem: '创建每日津贴',
    recordDistance: '跟踪距离',
    requestMoney: '创建报销单',
    scanReceipt: '扫描收据',
    splitBill: '拆分费用',
    splitDistance: '拆分距离费用',
    splitScan: '拆分收据',
    updateDestination: '更新目标',
} satisfies TranslationTable['quickAction'];
