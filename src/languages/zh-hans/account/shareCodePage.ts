/*
 * Title and invitation for sharing one's QR code or referral link.
 */
import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: '通过分享您的个人二维码或推荐链接邀请成员加入Tallivo。',
    title: '您的二维码',
} satisfies TranslationTable['shareCodePage'];
