/*
 * Japanese texts for the trial bank login and identity check, which tell the user that no real
 * bank or check is involved.
 */
import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: '試用版の銀行ログイン',
        notice: 'これは試用版です。実際の銀行には接続せず、口座は架空のものです。',
        chooseBank: '銀行を選択',
        logIn: 'ログイン',
    },
    identityCheck: {
        title: '試用版の本人確認',
        notice: 'これは試用版です。書類や顔の撮影、確認は行いません。確認の結果はご自身で選択します。',
        chooseOutcome: '確認の結果をどれにしますか？',
        passed: '本人確認に成功する',
        unreadable: 'IDを読み取れない',
        pending: '担当者の審査が必要になる',
        failed: '本人確認に失敗する',
        finish: '確認を完了',
    },
    // Both arguments are number endings, not whole numbers: one leads to a request for all digits,
    // the other to extra questions.
    ssnNotice: ({fullSSN, questions}) =>
        `これは試用版のため、実際の照会は行いません。架空の番号を入力してください。末尾が${fullSSN}の場合は全桁の入力を求められ、末尾が${questions}の場合は追加の質問に進みます。`,
    fail: 'エラーをシミュレート',
    leave: '退出',
} satisfies TranslationTable['trialProviders'];
