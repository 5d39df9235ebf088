/*
 * Chinese location wording, in which “请”, the settings text and “然后重试。” are fragments of one
 * sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const location = {
    allowPermission: '在设置中允许访问位置',
    notFound: '无法获取您的位置。请重试或手动输入地址。',
    permissionDenied: '您似乎拒绝了位置访问权限。',
    please: '请',
    tryAgain: '然后重试。',
    useCurrent: '使用当前位置',
} satisfies TranslationTable['location'];
