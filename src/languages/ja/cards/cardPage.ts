/*
 * Supplies the Japanese texts for viewing and managing a payment card: its details, limits, wallet
 * state and fraud alerts. The fraud texts form a short dialogue, in which alertMessage asks about
 * a charge, the two button labels answer it, and clearedMessage or deactivatedMessage reports the
 * matching outcome.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardPage = {
    availableSpend: '利用可能残額',
    cardAddedToWallet: ({platform}) => `${platform}ウォレットに追加済み`,
    cardDetails: {
        address: '住所',
        cardNumber: 'バーチャルカード番号',
        copyCardNumber: 'カード番号をコピー',
        cvv: 'CVV',
        expiration: '有効期限',
        revealCvv: 'CVVを表示',
        revealDetails: '詳細を表示',
        updateAddress: '住所を更新',
    },
    cardDetailsLoadingFailure: 'カード情報の読み込み中にエラーが発生しました。インターネット接続を確認して、もう一度お試しください。',
    cardFraudAlert: {
        // The two line breaks set the charge apart from the question. With date 5/3, merchant Cafe
        // and amount $50 the last line reads 5/3 - Cafeに$50.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `末尾が${cardLastFour}のカードで不審な活動を検知しました。この請求に心当たりはありますか？\n\n${date} - ${merchant}に${amount}`,
        // The x stands in for the hidden digits, so 1234 appears as カードx1234.
        clearedMessage: ({cardLastFour}) =>
            `不審な活動の警告を解除し、カードx${cardLastFour}を再び有効にしました。引き続きご利用いただけます！`,
        confirmButtonText: 'はい、あります',
        deactivatedMessage: ({cardLastFour}) => `末尾が${cardLastFour}のカードを無効化しました`,
        reportFraudButtonText: 'いいえ、私ではありません',
    },
    cardLocked: '担当チームが会社のアカウントを確認している間、カードは一時的にロックされています。',
    // contactMethod is the address or number the code was sent to, and the text promises arrival
    // within one to two minutes.
    enterMagicCode: ({contactMethod}) =>
        `カード情報を表示するには、${contactMethod}に送信されたマジックコードを入力してください。1～2分で届きます。`,
    fixedLimit: {
        name: '固定限度額',
        // A fixed limit does not refill: the card stops working once it is spent.
        title: ({formattedLimit}) => `このカードは${formattedLimit}まで利用でき、その後は無効になります。`,
    },
    getPhysicalCard: '物理カードを申し込む',
    // The link is placed in the href as given, and the text around it relies on the a tag being
    // rendered.
    missingPrivateDetails: ({missingDetailsLink}) => `<a href="${missingDetailsLink}">個人情報を追加</a>してから、もう一度お試しください。`,
    monthlyLimit: {
        name: '月間制限',
        // Unlike the fixed limit, this one refills by date, on the first of each month.
        title: ({formattedLimit}) => `このカードは毎月${formattedLimit}まで利用できます。限度額は毎月1日にリセットされます。`,
    },
    pacewiseLimit: {
        name: 'スマートリミット',
        // This limit refills through approval of submitted expenses, not by date.
        title: ({formattedLimit}) => `このカードは${formattedLimit}まで利用でき、提出した経費が承認されると限度額が回復します。`,
    },
    physicalCardNumber: '物理カード番号',
    physicalCardPin: 'PIN',
    reportFraud: 'バーチャルカードの詐欺被害を報告',
    reportTravelFraud: 'トラベルカードの詐欺被害を報告',
    reviewTransaction: '取引を確認',
    suspiciousBannerDescription: 'カードで不審な取引が見つかりました。下のボタンから確認してください。',
    suspiciousBannerTitle: '不審な取引',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Tallivo Travel Card',
    travelCardCvv: 'トラベルカードのCVV',
    unexpectedError: 'Tallivoカードの情報の取得中にエラーが発生しました。もう一度お試しください。',
    validateCardTitle: 'ご本人であることを確認します',
    virtualCardNumber: 'バーチャルカード番号',
} satisfies TranslationTable['cardPage'];
