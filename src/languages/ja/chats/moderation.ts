/*
 * Supplies the Japanese texts for reporting a message: reasons with their descriptions, and the
 * result of each level. The levels grow stricter: all three send an anonymous warning and a
 * review, the second also hides the message in the channel, and the third removes it.
 */
import type {TranslationTable} from '@src/languages/types';

export const moderation = {
    assault: '攻撃',
    assaultDescription: '傷つける意図で特定の相手に向けられた精神的な攻撃',
    bullying: 'いじめ',
    bullyingDescription: '従わせる目的で個人を標的にする行為',
    chooseAReason: '報告する理由を以下から選択してください:',
    flagDescription: '報告されたメッセージはすべてモデレーターが確認します。',
    flaggedContent: 'このメッセージはコミュニティルール違反として報告されたため、内容は非表示になっています。',
    harassment: '嫌がらせ',
    harassmentDescription: '人種差別、女性蔑視、その他の差別的な言動',
    hideMessage: 'メッセージを非表示',
    inconsiderate: '配慮に欠ける',
    inconsiderateDescription: '意図が疑わしい、侮辱的または無礼な表現',
    intimidation: '威圧',
    intimidationDescription: '正当な反対を押し切って強引に主張を通す行為',
    levelOneResult: '匿名の警告が送られ、メッセージは審査に回されます。',
    levelThreeResult: 'メッセージはチャンネルから削除され、匿名の警告が送られたうえで審査に回されます。',
    levelTwoResult: 'メッセージはチャンネルで非表示になり、匿名の警告が送られたうえで審査に回されます。',
    revealMessage: 'メッセージを表示',
    spam: 'スパム',
    spamDescription: '話題と無関係な一方的な宣伝',
} satisfies TranslationTable['moderation'];
