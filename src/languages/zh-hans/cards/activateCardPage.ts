/*
 * Activation of a card by its last four digits, with errors for a mismatch and for too many wrong
 * attempts. The PIN is shown just once.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: '激活卡片',
    activatePhysicalCard: '激活实体卡',
    error: {
        thatDidNotMatch: '这与您卡上的最后四位数字不匹配。请再试一次。',
        throttled: '您多次错误输入了您的 Tallivo Card 的最后四位数字。如果您确认数字正确，请联系 Valetor 解决。否则，请稍后再试。',
    },
    pleaseEnterLastFour: '请输入卡号的最后四位。',
    rememberPin: '您的卡已可使用。请牢记此PIN，它不会再次显示。',
} satisfies TranslationTable['activateCardPage'];
