/*
 * Tells the user in Japanese who must act next on a report and when. The message functions choose
 * a sentence by actorType, and most hand a verb phrase to waitingFor, which adds the actor. The
 * eta phrases are fixed strings that the caller passes back in as the eta argument.
 */
import type {TranslationTable} from '@src/languages/types';

type Actor = {actor?: string; actorType: string};

/**
 * The task must end in a dictionary-form verb, because のを待っています follows it directly. With
 * otherUser, actor 田中 and 経費を支払う, the result is a bold 田中 followed by が経費を支払うのを待っています。
 */
function waitingFor({actor = '', actorType}: Actor, task: string) {
    switch (actorType) {
        case 'currentUser':
            return `<strong>あなた</strong>が${task}のを待っています。`;
        case 'otherUser':
            return `<strong>${actor}</strong>が${task}のを待っています。`;
        case 'unspecifiedAdmin':
            return `管理者が${task}のを待っています。`;
        // An unrecognised actorType yields an empty string, so callers must cope with having no
        // text.
        default:
            return '';
    }
}

export const nextStep = {
    eta: {
        endOfTrip: '旅行の終わりに',
        endOfWeek: '日曜日に',
        lastBusinessDayOfMonth: '月の最終営業日に',
        lastDayOfMonth: '月の最終日に',
        semiMonthly: '毎月1日と16日に',
        shortly: 'まもなく',
        today: '今日中に',
    },
    message: {
        noFurtherAction: 'これ以上の操作は必要ありません！',
        waitingForAutomaticSubmit: ({actor = '', actorType, eta = '', etaType}) => {
            // A dateTime eta gets the particle に here, since the fixed phrases already carry their
            // own ending. 5月3日 becomes 5月3日に自動で提出されます。, and an empty eta leaves just 自動で提出されます。
            const submission = `${eta}${eta && etaType === 'dateTime' ? 'に' : ''}自動で提出されます。`;
            switch (actorType) {
                case 'currentUser':
                    return `<strong>あなたの</strong>経費は${submission}`;
                case 'otherUser':
                    return `<strong>${actor}</strong>の経費は${submission}`;
                case 'unspecifiedAdmin':
                    return `管理者の経費は${submission}`;
                default:
                    return '';
            }
        },
        // The default object allows a call with no argument, which gives the general waiting text.
        // A dateTime eta takes までに, marking a deadline.
        waitingForPayment: ({eta, etaType} = {}) =>
            eta ? `${eta}${etaType === 'dateTime' ? 'までに' : ''}支払いが完了する予定です。` : '支払いの完了を待っています。',
        // The current user gets a separate sentence because あなた sits after the bank account there,
        // an order waitingFor cannot produce.
        waitingForPolicyBankAccount: ({actor, actorType}) =>
            actorType === 'currentUser'
                ? 'ビジネス用銀行口座の設定を<strong>あなた</strong>が完了するのを待っています。'
                : waitingFor({actor, actorType}, `ビジネス用銀行口座の${actorType === 'otherUser' ? 'セットアップ' : '設定'}を完了する`),
        waitingForSubmitterAccount: (actor) => waitingFor(actor, '銀行口座を追加する'),
        waitingToAddTransactions: (actor) => waitingFor(actor, '経費を追加する'),
        waitingToApprove: ({actor = '', actorType}) => {
            switch (actorType) {
                case 'currentUser':
                    return '経費は<strong>あなた</strong>の承認待ちです。';
                case 'otherUser':
                    return `経費は<strong>${actor}</strong>の承認待ちです。`;
                // The current and other user are handled above, so waitingFor needs no actor here:
                // it returns the admin sentence or an empty string.
                default:
                    return waitingFor({actorType}, '経費を承認する');
            }
        },
        waitingToFixIssues: (actor) => waitingFor(actor, '問題を修正する'),
        waitingToPay: (actor) => waitingFor(actor, '経費を支払う'),
        waitingToSubmit: (actor) => waitingFor(actor, '経費を提出する'),
    },
    selfApproval:
        '提出先が<next-step-email>あなた自身</next-step-email>になっています。このワークスペースでは、自分のレポートの承認は<next-step-email>禁止</next-step-email>されています。別の人に提出するか、管理者に提出先の変更を依頼してください。',
    strictRules: '問題を修正してください。違反のある経費の提出は管理者によって制限されています。',
} satisfies TranslationTable['nextStep'];
