/*
 * Japanese texts for adding company card feeds, assigning cards to members and choosing which
 * transactions to import. Adding a feed moves from picking a bank, country and card type to
 * instructions for enabling the feed and entering its identifiers. Those instructions use Markdown
 * links and asterisks, while several other texts use HTML-like tags, so a sentence cannot be moved
 * from one group to the other without changing its markup. Messages that name a person, card or
 * issuer are functions.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Builds the shared introduction for issuers with a direct connection, so its wording changes in
 * one place. It ends in a colon after a blank line, which means a list of steps is expected to
 * come next.
 */
function feedIntroduction(issuer: string) {
    return `Tallivoは${issuer}と直接連携しており、取引データをすばやく正確に取り込めます。\n\n次の手順で始めましょう:`;
}

/**
 * The keys `cdf`, `gl1025`, `vcf` and `stripe` recur under `cardProviders` and `enableFeed`, and
 * the first three again under `feedDetails`. A provider's name, instructions and input labels are
 * therefore spread over separate groups that have to be kept in step.
 */
export const companyCards = {
    addCards: 'カードを追加',
    addNewCard: {
        amexBusiness: 'カードの表面に「Business」と記載されている場合に選択してください',
        amexCorporate: 'カードの表面に「Corporate」と記載されている場合に選択してください',
        amexPersonal: '個人用のカードの場合に選択してください',
        cardProviders: {
            cdf: 'Mastercard Commercial Cards',
            gl1025: 'American Express Corporate Cards',
            stripe: 'Stripeカード',
            vcf: 'Visa Commercial Cards',
        },
        commercialFeedDetails: '銀行での設定が必要です。主に大企業で使われており、条件を満たす場合は最適な方法です。',
        commercialFeedPlaidDetails: '銀行での設定が必要ですが、手順はご案内します。通常は大企業に限られます。',
        directFeedDetails: '最も簡単な方法です。カードの認証情報でログインすれば、すぐに接続できます。',
        enableFeed: {
            // Both links lead to the same article, once for the setup steps and once for
            // contacting the bank. The last step tells the reader to continue only when the feed
            // details are in hand, because the next screen asks for the distribution ID.
            cdf: () =>
                `1. Mastercard Commercial Cardsの詳しい設定手順は、[こちらのヘルプ記事](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS})をご覧ください。\n\n2. [銀行に連絡](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS})して、ご契約が商業フィードに対応していることを確認し、有効化を依頼してください。\n\n3. *フィードが有効になり、詳細情報を入手したら、次の画面に進んでください。*`,
            // Differs from the Mastercard and Visa steps in that the reader waits for a notice
            // that the feed is live; the delivery file name is then asked for under `feedDetails`.
            gl1025: () =>
                `1. ご契約でAmerican Expressの商業フィードを有効にできるかどうかは、[こちらのヘルプ記事](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP})をご覧ください。\n\n2. フィードが有効になると、Amexから本番稼働の通知が届きます。\n\n3. *フィードの情報を入手したら、次の画面に進んでください。*`,
            // Passes a general term for a card issuer, so the sentence works when no particular
            // issuer is named.
            heading: () => feedIntroduction('カード発行会社'),
            mastercard: () => feedIntroduction('Mastercard'),
            // The quoted button names are what the reader must find on screen: the first two are
            // left in English as dashboard labels, the last is this app's own submit button.
            stripe: () =>
                `1. Stripeのダッシュボードで[設定](${CONST.COMPANY_CARDS_STRIPE_HELP})を開いてください。\n\n2. 「Product Integrations」で、Tallivoの横の「Enable」をクリックしてください。\n\n3. フィードが有効になったら、下の「提出」をクリックしてください。追加の手続きを進めます。`,
            // The provider's name is inserted untranslated, so "Visa" gives "Visaのフィードを有効にする".
            title: ({provider}) => `${provider}のフィードを有効にする`,
            // Follows the same three steps as the Mastercard text with its own article; the
            // details collected here are the bank, company and processor IDs labelled in
            // `feedDetails.vcf`.
            vcf: () =>
                `1. Visa Commercial Cardsの詳しい設定手順は、[こちらのヘルプ記事](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP})をご覧ください。\n\n2. [銀行に連絡](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP})して、ご契約が商業フィードに対応していることを確認し、有効化を依頼してください。\n\n3. *フィードが有効になり、詳細情報を入手したら、次の画面に進んでください。*`,
            visa: () => feedIntroduction('Visa'),
        },
        enterNameOfBank: '銀行名を入力',
        error: {
            pleaseSelectBank: '続行する前に銀行を選択してください',
            pleaseSelectBankAccount: '続行する前に銀行口座を選択してください',
            pleaseSelectCountry: '続行する前に国を選択してください',
            pleaseSelectFeedType: '続行する前にフィードの種類を選択してください',
            pleaseSelectProvider: '続行する前にカード会社を選択してください',
        },
        exitModal: {
            cancelText: 'スキップ',
            confirmText: '問題を報告',
            prompt: 'カードの追加が完了していないようです。問題がありましたら、解決をお手伝いしますのでお知らせください。',
            title: 'うまくいきませんか？',
        },
        feedDetails: {
            cdf: {
                distributionLabel: '配信ID',
                helpLabel: '配信IDの確認方法',
                title: 'Mastercardの配信IDを入力してください',
            },
            gl1025: {
                fileNameLabel: '配信ファイル名',
                helpLabel: '配信ファイル名の確認方法',
                title: 'Amexの配信ファイル名を入力してください',
            },
            vcf: {
                bankLabel: '金融機関（銀行）ID',
                companyLabel: '会社ID',
                helpLabel: 'これらのIDの確認方法',
                processorLabel: 'プロセッサーID',
                title: 'Visaのフィード情報を入力してください',
            },
        },
        howDoYouWantToConnect: 'どの方法で銀行に接続しますか？',
        // Only the word for the options is linked, and the surrounding tag mutes the whole
        // sentence.
        learnMoreAboutOptions: () =>
            `<muted-text>これらの<a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">オプション</a>について詳しく見る</muted-text>`,
        other: 'その他',
        whatBankIssuesCard: 'カードの発行銀行はどこですか？',
        whereIsYourBankLocated: '銀行はどの国にありますか？',
        whoIsYourBankAccount: 'ご利用の銀行はどこですか？',
        yourCardProvider: 'ご利用のカード会社はどこですか？',
    },
    assignCard: 'カードを割り当てる',
    // `link` stands where the card is named, so it must read as a noun within the sentence. The
    // second sentence says imported transactions will appear in this chat, which fits only the
    // chat where they do.
    assignedCard: ({assignee, link}) => `${assignee}に${link}を割り当てました！インポートされた取引はこのチャットに表示されます。`,
    // Carries the same assignment news without the promise about this chat.
    assignedCardElsewhere: ({assignee, link}) => `${assignee}に${link}を割り当てました。`,
    brokenConnectionError: '<rbr>カードフィードの接続が切れています。再接続するには<a href="#">銀行にログイン</a>してください。</rbr>',
    card: 'カード',
    cardName: 'カード名',
    cardNumber: 'カード番号',
    cardholder: 'カードホルダー',
    chooseCard: 'カードを選択',
    chooseCardFeed: 'カードフィードを選択',
    // The closing tag pair wraps the offer of help, so that sentence must stay inside it when
    // reworded.
    chooseCardFor: ({assignee}) =>
        `<strong>${assignee}</strong>のカードを選択してください。お探しのカードが見つからない場合は、<valetor-link>お知らせください。</valetor-link>`,
    chooseTransactionStartDate: '取引開始日を選択',
    commercialFeed: '商業フィード',
    companyCard: '会社カード',
    confirmationDescription: 'すぐに取引のインポートを開始します。',
    customCloseDate: '締め日を指定',
    customStartDate: '開始日を指定',
    directFeed: 'ダイレクトフィード',
    // Labels a card by its holder, whereas `feedName` below labels a feed by its issuer.
    cardOfHolder: ({name}) => `${name}のカード`,
    // Appends the word for card directly, so "Visa" becomes "Visaカード"; a name that already ends in
    // that word would repeat it.
    feedName: ({feedName}) => `${feedName}カード`,
    findCard: 'カードを検索',
    fromTheBeginning: '最初から',
    letsDoubleCheck: '内容に間違いがないか確認しましょう。',
    noActiveCards: 'このフィードに有効なカードはありません',
    selectCards: 'カードを選択',
    somethingMightBeBroken:
        '<muted-text><centered-text>何らかの不具合の可能性もあります。ご不明な点があれば、<valetor-link>Valetor までお問い合わせ</valetor-link>ください。</centered-text></muted-text>',
    startDateDescription: 'この日以降のすべての取引をインポートします。日付を指定しない場合は、銀行から取得できる範囲までさかのぼります。',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: '毎月の指定日',
        LAST_BUSINESS_DAY_OF_MONTH: '月の最終営業日',
        LAST_DAY_OF_MONTH: '月の最終日',
    },
    ukRegulation:
        'Tallivo, Inc.は、Payment Services Regulations 2017に基づきFinancial Conduct Authorityの規制を受ける認可決済機関、Plaid Financial Ltd.（企業参照番号: 804718）の代理人です。Plaidは、代理人であるTallivo Limitedを通じて、規制対象の口座情報サービスを提供します。',
    whoNeedsCardAssigned: '誰にカードを割り当てますか？',
} satisfies TranslationTable['workspace']['companyCards'];
