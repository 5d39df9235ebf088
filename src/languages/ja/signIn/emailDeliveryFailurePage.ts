/*
 * Japanese steps for unblocking a login whose email could not be delivered.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    // `login` is the blocked address, while the alias in the second sentence is a fixed shared
    // example.
    confirmThat: ({login}) =>
        `<strong>${login}のつづりが正しく、実際に受信できるメールアドレスであることを確認してください。</strong>「${EXAMPLE_ALIAS}」のようなエイリアスをTallivoのログインに使うには、専用の受信トレイにアクセスできる必要があります。`,
    ensureYourEmailClient: () =>
        `<strong>メールソフトで${MAIL_DOMAIN}からのメールを受信できるようにしてください。</strong>手順は<a href="${CONST.SET_NOTIFICATION_LINK}">こちら</a>をご覧ください。`,
    // The address appears twice, as the mail link's target and as its visible text; both come from
    // the same constant so they cannot differ.
    onceTheAbove: () =>
        `上記の手順が完了したら、<a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a>までログインのブロック解除をご依頼ください。`,
    ourEmailProvider: ({login}) =>
        `配信の問題により、${login}へのメール送信が一時停止されています。ログインのブロックを解除するには、次の手順に従ってください:`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
