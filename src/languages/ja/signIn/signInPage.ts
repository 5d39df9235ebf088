/*
 * Japanese texts for the sign-in page, from the first prompt through codes, suspended delivery and
 * single sign-on.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    // The same sentence serves email and phone logins; the titles tell the two apart.
    codeSentTo: ({login}) => `${login}に送信したマジックコードを入力してください。1～2分で届きます。`,
    emailSuspendedTitle: 'メールをお届けできません',
    newCodeSent: '新しいコードを送信しました。',
    // Tells an unknown login that a code is sent only after joining.
    newHere: ({login}) => `${login}のアカウントはまだありません。参加すると、マジックコードをお送りします。`,
    newHereTitle: 'はじめまして',
    orSignInWith: 'または次の方法でログイン',
    phoneSuspendedTitle: 'メッセージをお届けできません',
    phoneValidatedTitle: '電話番号が再び使えるようになりました',
    secondaryLoginTitle: 'このログインは別のアカウントのものです',
    singleSignOn: 'シングルサインオンでログイン',
    singleSignOnRequired: ({login}) => `${login}の会社では、専用のページからログインします。`,
    singleSignOnTitle: '会社のアカウントでログイン',
    startHere: '初めての方も、ご利用中の方も、メールアドレスまたは電話番号を入力してください。',
    title: 'ようこそ',
    titleCodeByEmail: 'メールをご確認ください',
    titleCodeByPhone: 'メッセージをご確認ください',
} satisfies TranslationTable['signInPage'];
