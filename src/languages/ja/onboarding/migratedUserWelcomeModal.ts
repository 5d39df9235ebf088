/*
 * Welcomes users of the earlier app in Japanese, listing the chat, search and automation
 * improvements and offering a two-minute demo.
 */
import type {TranslationTable} from '@src/languages/types';

export const migratedUserWelcomeModal = {
    confirmText: '始めましょう！',
    features: {
        chat: 'どの経費でもチャットで疑問をすぐに解決',
        search: 'モバイル、Web、デスクトップでさらに強力になった検索',
        valetor: '経費処理の自動化を支援するValetor AIを搭載',
    },
    helpText: '2分間のデモを試す',
    subtitle: '従来版でご好評の機能はそのままに、さらに便利になる数々の改良を加えました:',
    title: 'New Tallivoへようこそ！',
} satisfies TranslationTable['migratedUserWelcomeModal'];
