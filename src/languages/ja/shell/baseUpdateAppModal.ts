/*
 * Japanese wording that announces a new app version and offers updating now or restarting later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: 'このアプリの新しいバージョンが利用できます。',
    notificationTitle: 'アップデートがあります',
    updateApp: 'アプリを更新',
    updatePrompt: 'アプリの新しいバージョンがあります。今すぐ更新するか、後でアプリを再起動して最新版にしてください。',
} satisfies TranslationTable['baseUpdateAppModal'];
