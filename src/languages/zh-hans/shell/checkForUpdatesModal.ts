/*
 * Chinese texts for the three outcomes of an update check: available, failed and already current.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // The flag only selects between two fixed sentences; the false branch is the one that
        // mentions a background download.
        message: ({isSilentUpdating}) =>
            isSilentUpdating ? '新版本即将就绪。可以更新时我们会通知您。' : '正在后台下载新版本。可以安装时我们会通知您。',
        soundsGood: '好的',
        title: '有可用更新',
    },
    error: {
        message: '无法检查更新。请稍后再试。',
        title: '检查更新失败',
    },
    notAvailable: {
        message: '您使用的已是最新版本。',
        okay: '好的',
        title: '暂无更新',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
