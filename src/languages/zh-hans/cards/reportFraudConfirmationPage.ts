/*
 * Confirms that the reported card is permanently deactivated and a new virtual one is available.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: '明白了，谢谢！',
    description: '我们已永久停用您现有的卡。返回卡片详情后，即可看到新的虚拟卡。',
    title: '已举报卡片欺诈',
} satisfies TranslationTable['reportFraudConfirmationPage'];
