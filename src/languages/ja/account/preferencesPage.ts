/*
 * Supplies the Japanese labels for app preferences, sound muting, the news opt-in and a test
 * section meant for the staging environment.
 */
import type {TranslationTable} from '@src/languages/types';

export const preferencesPage = {
    appSection: {
        title: 'アプリの設定',
    },
    muteAllSounds: 'Tallivoのすべてのサウンドをミュート',
    receiveRelevantFeatureUpdatesAndTallivoNews: '関連する機能の更新情報やTallivoのニュースを受け取る',
    testSection: {
        subtitle: 'ステージング環境でのデバッグとテストに使う設定です。',
        title: 'テスト設定',
    },
} satisfies TranslationTable['preferencesPage'];
