/*
 * Supplies the Japanese texts for referring friends or a team, grouped by the way the referral
 * starts. In startChat and submitExpense the buttonText repeats the header with success and strong
 * tags around its second half, so a wording change belongs in both.
 */
import type {TranslationTable} from '@src/languages/types';

export const referralProgram = {
    copyReferralLink: '招待リンクをコピー',
    referralFriend: {
        body: '友達にもTallivoを使ってほしいですか？チャット、支払い、割り勘をするだけで、あとはお任せください。招待リンクを共有するだけでもOKです！',
        header: '友達を紹介する',
    },
    shareCode: {
        body: '友達にもTallivoを使ってほしいですか？チャット、支払い、割り勘をするだけで、あとはお任せください。招待リンクを共有するだけでもOKです！',
        buttonText: '友達を紹介する',
        header: '友達を紹介する',
    },
    startChat: {
        body: '友達にもTallivoを使ってほしいですか？チャットを始めるだけで、あとはお任せください。',
        buttonText: 'チャットを開始して、<success><strong>友達を紹介する</strong></success>',
        header: 'チャットを開始して、友達を紹介する',
    },
    submitExpense: {
        body: 'チームにもTallivoを使ってほしいですか？経費を提出するだけで、あとはお任せください。',
        buttonText: '経費を提出して、<success><strong>チームに紹介する</strong></success>',
        header: '経費を提出して、チームに紹介する',
    },
} satisfies TranslationTable['referralProgram'];
