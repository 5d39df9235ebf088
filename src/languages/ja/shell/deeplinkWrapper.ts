/*
 * Japanese wording for handing a web session over to the desktop app, with `satisfies` checking
 * the keys against the translation type.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: 'ウェブアプリで続行',
    doNotSeePrompt: '確認画面が表示されませんか？',
    expired: 'セッションの有効期限が切れました。',
    launching: 'Tallivoを起動中',
    // The address must match the account the desktop app will open, since the sentence promises a
    // sign-in to that account.
    loggedInAs: ({email}) =>
        `${email}でログインしています。このアカウントでデスクトップアプリにログインするには、確認画面で「リンクを開く」を選択してください。`,
    or: '、または',
    signIn: 'もう一度ログインしてください。',
    tryAgain: '再試行',
} satisfies TranslationTable['deeplinkWrapper'];
