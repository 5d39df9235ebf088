/*
 * Supplies the heading and explanation for reports that must be approved or paid before export.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    notReadyDescription: '草稿或待处理的费用报告无法导出到会计系统。请在导出之前批准或支付这些费用。',
    notReadyHeading: '尚未准备好导出',
} satisfies TranslationTable['workspace']['export'];
