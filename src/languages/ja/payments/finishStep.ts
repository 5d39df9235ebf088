/*
 * Japanese wording that thanks the user for their input, says a support agent will check it, and
 * suggests turning on 2FA.
 */
import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: '二要素認証（2FA）を有効にして詐欺を防ぎましょう',
    iHaveA: '質問があります',
    letsFinish: 'チャットで完了しましょう！',
    secure: 'アカウントを保護する',
    thanksFor:
        'ご入力ありがとうございます。専任のサポート担当者が内容を確認します。追加の情報が必要な場合はご連絡します。ご不明な点があれば、お気軽にお問い合わせください。',
    weTake: '私たちはセキュリティを重視しています。今すぐ2FAを設定して、アカウントの保護を強化してください。',
} satisfies TranslationTable['finishStep'];
