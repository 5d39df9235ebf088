/*
 * Chinese wording for a forced update, with separate advice for installed apps, which need a
 * download, and the web, which needs a refresh.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: 'New Tallivo 应用已不再提供。',
    pleaseInstall: '请更新到最新版本的 New Tallivo',
    pleaseInstallTallivoClassic: '请安装最新版本的 Tallivo',
    toGetLatestChanges: '移动端或桌面端请下载并安装最新版本；网页端请刷新浏览器。',
    updateRequired: '需要更新',
} satisfies TranslationTable['updateRequiredView'];
