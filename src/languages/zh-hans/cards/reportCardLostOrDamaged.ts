/*
 * Replacement of a physical card. The two reasons differ in what happens to the current card: a
 * damaged one works until the new one is activated, a lost or stolen one is deactivated
 * permanently on submission.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportCardLostOrDamaged = {
    address: '地址',
    addressError: '地址是必需的',
    cardDamaged: '我的卡已损坏',
    cardDamagedInfo: '您的新卡将在2-3个工作日内到达。您的当前卡将继续有效，直到您激活新卡。',
    cardLostOrStolen: '我的卡已丢失或被盗',
    cardLostOrStolenInfo: '提交申请后，您当前的卡将立即永久停用。新卡通常在几个工作日内送达。',
    confirmAddressTitle: '请确认新卡的邮寄地址。',
    deactivateCardButton: '停用卡片',
    nextButtonLabel: '下一步',
    reasonError: '原因是必需的',
    reasonTitle: '您为什么需要新卡？',
    screenTitle: '报告卡片丢失或损坏',
    shipNewCardButton: '寄送新卡片',
    successDescription: '新卡将在几个工作日内送达，收到后需要激活。在此期间，您可以使用虚拟卡。',
    successTitle: '您的新卡正在寄送中！',
} satisfies TranslationTable['reportCardLostOrDamaged'];
