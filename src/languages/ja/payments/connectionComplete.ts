/*
 * Japanese wording that tells the user to close the window and return to the app.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: 'このウィンドウを閉じて、Tallivoアプリに戻ってください。',
    title: '接続が完了しました',
} satisfies TranslationTable['connectionComplete'];
