/*
 * Labels for sounds and news, plus a section of settings for debugging and testing in the staging
 * environment.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: '应用偏好设置',
    },
    muteAllSounds: '将所有来自Tallivo的声音静音',
    receiveRelevantFeatureUpdatesAndTallivoNews: '接收相关功能更新和Tallivo新闻',
    testSection: {
        subtitle: '用于在预发布环境中调试和测试应用的设置。',
        title: '测试偏好设置',
    },
} satisfies TranslationTable['preferencesPage'];
