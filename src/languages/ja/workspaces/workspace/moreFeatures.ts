/*
 * Provides the Japanese texts for switching workspace features on and off. Feature groups pair a
 * title with a subtitle, and the company card and Tallivo card groups add texts for their own
 * setup and for the case where they cannot be disabled. Separate warning groups explain what must
 * be disconnected or changed first. Most entries are fixed strings; the few functions insert
 * names, links or export types supplied by the caller.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Key names and nesting must follow the table type, because satisfies rejects both missing and
 * extra keys. Within companyCards some wording appears twice: corporate matches
 * cardFeedRestrictDeletingTransaction, and personal matches cardFeedAllowDeletingTransaction.
 * Change each pair together to keep the terms consistent. The \n\n in workflowWarningModal
 * separates the reason from the instruction, so keep it when rewording.
 */
export const moreFeatures = {
    categories: {
        subtitle: '支出を追跡して整理します。',
        title: 'カテゴリ',
    },
    companyCards: {
        assignCard: 'カードを割り当てる',
        bankConnectionDescription: 'もう一度カードを追加してください。または、次の方法もあります:',
        bankConnectionError: '銀行接続の問題',
        cardDetails: '会社カードの詳細',
        cardFeedAllowDeletingTransaction: '取引の削除を許可',
        cardFeedName: 'カードフィード名',
        cardFeedNameDescription: '他と区別できるよう、カードフィードに固有の名前を付けてください。',
        cardFeedRestrictDeletingTransaction: '取引の削除を制限',
        cardFeedTransaction: '取引の削除',
        cardFeedTransactionDescription:
            'カード保有者がカード取引を削除できるかどうかを選択してください。このルールは新しい取引に適用されます。',
        cardName: 'カード名',
        cardNumber: 'カード番号',
        cardholder: 'カードホルダー',
        connectWithPlaid: 'Plaidで接続する',
        connectWithTallivoCard: 'Tallivoカードを試す',
        corporate: '取引の削除を制限',
        defaultCard: 'デフォルトのカード',
        disableCardButton: 'Valetorとチャット',
        disableCardPrompt: 'この機能は使用中のため、会社カードを無効にできません。次の手順についてはValetorにお問い合わせください。',
        disableCardTitle: '会社カードを無効にする',
        emptyAddedFeedDescription: 'まずは最初のカードをメンバーに割り当てましょう。',
        emptyAddedFeedTitle: '会社カードを割り当てる',
        error: {
            feedNameRequired: 'カードフィード名は必須です',
            statementCloseDateRequired: '明細書の締め日を選択してください。',
        },
        feed: {
            features: {
                assignCards: 'チーム全員にカードを割り当て',
                automaticImport: '取引を自動でインポート',
                support: '主要なカード会社すべてに対応',
            },
            title: '会社カードをインポート',
        },
        giveItNameInstruction: '他と区別できる名前をカードに付けてください。',
        // The type is optional and brings its own leading space, so leaving it out does not
        // produce a double space. 'NetSuite' with 'Vendor Bill' gives 'NetSuite vendor bill
        // エクスポート', and without a type the result is 'NetSuite エクスポート'. Lowercasing affects Latin
        // letters but leaves kana and kanji as they are.
        integrationExport: ({integration, type}) => `${integration}${type ? ` ${type.toLowerCase()}` : ''} エクスポート`,
        // The result contains HTML, so it has to be rendered as markup for the link to work.
        // exportPageLink goes straight into a double-quoted href and must already be a complete,
        // usable address.
        integrationExportTitle: ({integration, exportPageLink}) =>
            `取引のエクスポート先となる${integration}のアカウントを選択してください。選択できるアカウントを変えるには、別の<a href="${exportPageLink}">エクスポートオプション</a>を選択してください。`,
        // Xero has its own entry because its text stops after the first sentence: it has no link
        // to other export options and therefore needs no exportPageLink. The first sentence
        // matches the one in integrationExportTitle, so reword both together.
        integrationExportTitleXero: ({integration}) => `取引のエクスポート先となる${integration}のアカウントを選択してください。`,
        lastUpdated: '最終更新',
        noAccountsFound: 'アカウントが見つかりません',
        // The connection name opens the sentence and is followed by で, so pass a display name
        // rather than an internal key.
        noAccountsFoundDescription: ({connection}) => `${connection}でアカウントを追加してから、もう一度同期してください`,
        // The text deliberately ends in the middle of a sentence, after 開かない場合は、. pendingBankLink
        // completes it with こちらをクリックしてください, so the two must be shown in this order and reworded as
        // one sentence.
        pendingBankDescription: ({bankName}) => `開いたブラウザのウィンドウで${bankName}に接続してください。開かない場合は、`,
        pendingBankLink: 'こちらをクリックしてください',
        pendingBankTitle: 'ブラウザのウィンドウをご確認ください',
        pendingFeedDescription: '現在フィードの詳細を確認しています。完了しましたら、次のチャットでご連絡します。',
        pendingFeedTitle: 'リクエストを確認しています...',
        personal: '取引の削除を許可',
        removeCardFeed: 'カードフィードを削除',
        removeCardFeedDescription: 'このカードフィードを削除してもよろしいですか？すべてのカードの割り当てが解除されます。',
        // The feed name is joined to のフィード, so a name that already ends in フィード would repeat the
        // word.
        removeCardFeedTitle: ({feedName}) => `${feedName}のフィードを削除`,
        setFeedNameDescription: '他と区別できるよう、カードフィードに固有の名前を付けてください',
        setTransactionLiabilityDescription: '有効にすると、カード保有者がカード取引を削除できます。このルールは新しい取引に適用されます。',
        statementCloseDateDescription: 'カードの利用明細書の締め日を指定すると、Tallivoで対応する明細書を作成します。',
        statementCloseDateTitle: '利用明細書の締め日',
        subtitle: '既存の会社カードから支出をインポートします。',
        tallivoCardBannerLearnMoreButton: '詳しく見る',
        tallivoCardBannerSubtitle: '米国でのすべての購入にキャッシュバック。バーチャルカードは無制限で、限度額も自由に設定できます。',
        tallivoCardBannerTitle: 'Tallivoカードを申し込む',
        title: '会社カード',
        transactionStartDate: '取引開始日',
        unassign: '割り当てを解除',
        unassignCard: 'カードの割り当てを解除',
        unassignCardDescription:
            'このカードの割り当てを解除すると、下書きのレポートにあるすべての取引がカード保有者のアカウントから削除されます。',
        updateCard: 'カードを更新',
        updating: '更新中...',
    },
    connections: {
        subtitle: '勘定科目表などを同期します。',
        title: '会計',
    },
    connectionsWarningModal: {
        disconnectText: '会計を無効にするには、ワークスペースの会計接続を切断する必要があります。',
        featureEnabledText: 'この機能を有効または無効にするには、会計のインポート設定を変更する必要があります。',
        featureEnabledTitle: 'お待ちください...',
        manageSettings: '設定を管理',
    },
    distanceRates: {
        subtitle: 'レートを追加、更新、適用します。',
        title: '距離料金',
    },
    earnSection: {
        subtitle: '売上の管理を効率化し、入金を早めます。',
        title: '収益',
    },
    integrateSection: {
        subtitle: 'Tallivoを主要な金融サービスに接続します。',
        title: '統合',
    },
    invoices: {
        subtitle: '請求書を送受信します。',
        title: '請求書',
    },
    manageSection: {
        subtitle: '支出を予算内に収めるための管理機能を追加します。',
        title: '管理',
    },
    organizeSection: {
        subtitle: '支出を分類して分析し、支払った税金をすべて記録します。',
        title: '整理',
    },
    perDiem: {
        subtitle: '日当料金を設定して、従業員の1日あたりの支出を管理します。',
        title: '日当',
    },
    receiptPartners: {
        subtitle: 'レシートを自動でインポートします。',
        title: 'レシートパートナー',
    },
    receiptPartnersWarningModal: {
        confirmText: '了解',
        description: 'この統合を切断してもよろしいですか？',
        disconnectText: 'この機能を無効にするには、先にUber for Businessとの統合を切断してください。',
        featureEnabledTitle: 'Uberを切断',
    },
    reportFields: {
        subtitle: '支出のカスタムフィールドを設定します。',
        title: 'レポートフィールド',
    },
    rules: {
        subtitle: '領収書の必須化や、高額な支出の警告などを設定します。',
        title: 'ルール',
    },
    spendSection: {
        subtitle: 'チームの拡大に役立つ機能を有効にします。',
        title: '支出',
    },
    subtitle: '事業の成長に合わせて、以下のスイッチで機能を有効にしてください。有効にした機能はメニューに表示され、細かく設定できます。',
    tags: {
        subtitle: '費用を分類し、請求対象の経費を追跡します。',
        title: 'タグ',
    },
    tallivoCard: {
        disableCardButton: 'Valetorとチャット',
        disableCardPrompt: 'Tallivoカードは使用中のため、無効にできません。次の手順についてはValetorにお問い合わせください。',
        disableCardTitle: 'Tallivoカードを無効にする',
        feed: {
            ctaTitle: '新しいカードを発行',
            features: {
                cashBack: '米国でのすべての購入にキャッシュバック',
                spend: '支出の管理と限度額の設定',
                unlimited: '無制限のバーチャルカード',
            },
            subTitle: '限度額を設定したカードをチームに配り、すべての購入をリアルタイムで確認できます。',
            title: 'Tallivoカードを申し込む',
        },
        subtitle: '支出を把握し、管理します。',
        title: 'Tallivo Card',
    },
    taxes: {
        subtitle: '控除対象の税金を記録し、還付を受けます。',
        title: '税金',
    },
    workflowWarningModal: {
        confirmText: 'Tallivoカードに移動',
        featureEnabledText:
            'このワークスペースのTallivoカードは、スマートリミットの算出に承認ワークフローを使用しています。\n\nワークフローを無効にする前に、スマートリミットのカードの制限タイプを変更してください。',
        featureEnabledTitle: 'お待ちください...',
    },
    workflows: {
        disableApprovalPrompt:
            'このワークスペースのTallivoカードは、スマートリミットの算出に承認を使用しています。承認を無効にする前に、スマートリミットのTallivoカードの制限タイプを変更してください。',
        subtitle: '支出の承認と支払いの方法を設定します。',
        title: 'ワークフロー',
    },
} satisfies TranslationTable['workspace']['moreFeatures'];
