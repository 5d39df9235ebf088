/*
 * Gives the Simplified Chinese outcomes of wallet activation: activated, or still under review,
 * with labels to continue to payment or transfer.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: '恭喜，您的钱包已设置完毕，可以付款了。',
    activatedTitle: '钱包已激活！',
    checkBackLaterMessage: '我们仍在审核您的信息。请稍后再查看。',
    checkBackLaterTitle: '请稍候...',
    continueToPayment: '继续付款',
    continueToTransfer: '继续转账',
    headerTitle: '启用支付',
} satisfies TranslationTable['activateStep'];
