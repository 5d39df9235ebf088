/*
 * Supplies the Japanese texts around the message input.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: 'このチャットに追加',
    edited: '編集済み',
    emoji: '絵文字',
    // The user comes before the time: Akiの現地時間は10:30です.
    localTime: ({time, user}) => `${user}の現地時間は${time}です`,
    writeSomething: 'メッセージを入力...',
} satisfies TranslationTable['reportActionCompose'];
