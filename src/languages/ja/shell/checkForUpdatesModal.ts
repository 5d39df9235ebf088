/*
 * Japanese wording for the three results of an update check: available, failed or already up to
 * date.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // When the flag is true the text says the new version will soon be ready; otherwise it
        // says a background download is running. Both promise a notice later.
        message: ({isSilentUpdating}) =>
            isSilentUpdating
                ? '新しいバージョンはまもなく準備できます。更新できるようになりましたらお知らせします。'
                : '新しいバージョンをバックグラウンドでダウンロードしています。インストールの準備ができましたらお知らせします。',
        soundsGood: '了解',
        title: 'アップデートがあります',
    },
    error: {
        message: 'アップデートを確認できませんでした。後でもう一度お試しください。',
        title: 'アップデートの確認に失敗しました',
    },
    notAvailable: {
        message: 'すでに最新バージョンをご利用です。',
        okay: 'OK',
        title: 'アップデートはありません',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
