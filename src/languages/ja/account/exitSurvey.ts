/*
 * Supplies Japanese wording for the survey shown before switching to the classic app: what would
 * be lost, an offer of a call, the reasons, and a closing thank-you. A chosen reason leads to a
 * matching follow-up question, because prompts and reasons use the same three keys. For example,
 * featureNotAvailable states that a feature is missing and then asks which one.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const exitSurvey = {
    benefits: {
        chattingDirectly: '経費やレポート上での直接のチャット',
        everythingMobile: 'モバイルですべて完結する操作',
        travelExpense: 'チャットのスピードで進む出張と経費の管理',
    },
    bookACall: '通話を予約する',
    bookACallTextBottom: 'ぜひ通話で理由をお聞かせください。シニアプロダクトマネージャーとの通話を予約して、ご要望を相談できます。',
    bookACallTextTop: 'Tallivo Classicに切り替えると、次の機能が使えなくなります:',
    bookACallTitle: 'プロダクトマネージャーと話してみませんか？',
    goToTallivoClassic: 'Tallivo Classicに切り替える',
    header: '行く前に',
    offline:
        'オフラインのようです。Tallivo Classicはオフラインでは動作しませんが、新しいTallivoは動作します。Tallivo Classicをご利用になる場合は、インターネットに接続してからもう一度お試しください。',
    offlineTitle: '今は切り替えられないようです...',
    prompts: {
        dontUnderstand: 'どのような操作をしようとしていますか？',
        featureNotAvailable: 'New Tallivoにないどの機能が必要ですか？',
        preferClassic: 'Tallivo Classicのほうが良い理由は何ですか？',
    },
    quickTip: 'ヒント...',
    // A function despite taking no parameters, so callers must invoke it; the address is read from
    // CONST on each call.
    quickTipSubTitle: () => `${CONST.TALLIVO_URL}からTallivo Classicに直接アクセスできます。ブックマークしておくと便利です！`,
    reasonPage: {
        subtitle: '移動する前に、Tallivo Classicに切り替える理由をお聞かせください。',
        title: '切り替える理由をお聞かせください',
    },
    reasons: {
        dontUnderstand: 'New Tallivoの使い方がわかりません。',
        featureNotAvailable: 'Tallivo Classicにしかない機能が必要です。',
        preferClassic: 'New Tallivoの使い方はわかりますが、Tallivo Classicのほうが好みです。',
    },
    responsePlaceholder: 'あなたの返信',
    takeMeToTallivoClassic: 'Tallivo Classicに移動',
    thankYou: 'フィードバックをありがとうございます！',
    thankYouSubtitle: 'いただいた回答は、より良い製品づくりに役立てます。ご協力ありがとうございました！',
} satisfies TranslationTable['exitSurvey'];
