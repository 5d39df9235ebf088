/*
 * Japanese wording for wallet activation, either finished or still being checked, with labels for
 * continuing to a payment or a transfer.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: 'ウォレットの設定が完了し、支払いができるようになりました。',
    activatedTitle: 'ウォレットが有効になりました！',
    checkBackLaterMessage: '現在、情報を確認しています。後でもう一度ご確認ください。',
    checkBackLaterTitle: '少々お待ちください...',
    continueToPayment: '支払いに進む',
    continueToTransfer: '振込に進む',
    headerTitle: '支払いを有効にする',
} satisfies TranslationTable['activateStep'];
