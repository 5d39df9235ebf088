/*
 * Supplies the Simplified Chinese product hints, including the steps of the test receipt scan. The
 * hints carry their own tooltip and strong tags, which must stay balanced when edited; tryItOut is
 * bare text without that wrapper.
 */
import type {TranslationTable} from '@src/languages/types';

export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>在此访问您的<strong>Sidekar账户</strong></tooltip>',
    outstandingFilter: '<tooltip>筛选出\n<strong>需要审批</strong>的报销</tooltip>',
    saveSearchTooltip: '<tooltip>在此<strong>重命名已保存的搜索</strong>！</tooltip>',
    scanTestDriveTooltip: '<tooltip>发送此收据，\n<strong>完成试用！</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip>现在<strong>提交您的费用</strong>，看看效果吧！</tooltip>',
        main: '<tooltip><strong>扫描我们的测试收据</strong>，了解使用方法！</tooltip>',
        manager: '<tooltip>选择我们的<strong>测试经理</strong>来试用！</tooltip>',
        tryItOut: '试一试',
    },
    valetorLHNGBR: '<tooltip><strong>从这里开始</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
