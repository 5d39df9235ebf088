/*
 * Japanese texts for sending a sign-in link again.
 */
import type {TranslationTable} from '@src/languages/types';
import {inJapanese} from '../shell/wording';

export const resendValidationForm = {
    linkHasBeenResent: 'リンクを再送信しました',
    resendLink: 'リンクを再送信',
    // `loginType` arrives as a code word, so it is translated first: "phone" becomes 電話 in the
    // sentence.
    weSentYouMagicSignInLink: ({login, loginType}) =>
        `${login}にマジックサインインリンクを送信しました。${inJapanese(loginType)}を確認してログインしてください。`,
} satisfies TranslationTable['resendValidationForm'];
