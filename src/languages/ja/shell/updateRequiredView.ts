/*
 * Japanese text for a blocked app that must be updated; the instructions differ by platform, with
 * a download on mobile and desktop and a browser reload on the web.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: 'New Tallivoアプリは利用できなくなりました。',
    pleaseInstall: 'New Tallivoを最新バージョンに更新してください',
    pleaseInstallTallivoClassic: 'Tallivoの最新バージョンをインストールしてください',
    toGetLatestChanges:
        'モバイルやデスクトップでは、最新バージョンをダウンロードしてインストールしてください。ウェブでは、ブラウザを再読み込みしてください。',
    updateRequired: '更新が必要です',
} satisfies TranslationTable['updateRequiredView'];
