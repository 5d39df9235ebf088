/*
 * Chinese prompt telling the user that a newer app version can be installed.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: '此应用有新版本可用！',
    notificationTitle: '有可用更新',
    updateApp: '更新应用',
    updatePrompt: '此应用有新版本。请立即更新，或稍后重启应用以获取最新内容。',
} satisfies TranslationTable['baseUpdateAppModal'];
