/*
 * Supplies the Japanese text for connecting a workspace to QuickBooks Desktop and configuring
 * import, export and sync. The groups follow the setup: device and setup page messages, import
 * choices, export formats and dates, then advanced options. Nearly everything is a fixed string;
 * only the setup error is built from a parameter. Several groups are keyed by upper-case option
 * codes, so a selected code can lead straight to its label or description. The object holds
 * wording only, and the rules it describes, such as which export options are unavailable, have to
 * be enforced elsewhere.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Keys under accounts join an option code with an optional suffix: CHECK is the label,
 * CHECKAccountDescription the account hint, CHECKDescription the explanation and CHECKError the
 * reason it is unavailable. Not all codes have the full set: CREDIT_CARD_CHARGE has no Error
 * entry, and JOURNAL_ENTRY has only a label and an Error. Code that builds such a key must allow
 * for the gaps. The codes are identifiers and stay untranslated, and renaming one breaks the match
 * with the translation type. "Credit Card Misc." also stays in English because the text quotes it
 * as the name of the vendor that gets created.
 */
export const qbd = {
    account: 'アカウント',
    accountDescription: '仕訳の計上先を選択してください。',
    accountingMethods: {
        alternateText: {
            ACCRUAL: '自己負担の経費は最終承認時にエクスポートされます',
            CASH: '自己負担の経費は支払い時にエクスポートされます',
        },
        description: '経費をエクスポートするタイミングを選択してください:',
        label: 'エクスポートのタイミング',
        values: {
            ACCRUAL: '発生主義',
            CASH: '現金主義',
        },
    },
    accounts: {
        CHECK: '小切手',
        CHECKAccountDescription: '小切手の振出元を選択してください。',
        CHECKDescription: 'Tallivoのレポートごとに明細付きの小切手を作成し、以下の銀行口座から振り出します。',
        CHECKError: '場所が有効な場合、小切手は利用できません。別のエクスポートオプションを選択してください。',
        CREDIT_CARD_CHARGE: 'クレジットカード',
        CREDIT_CARD_CHARGEAccountDescription: 'クレジットカード取引のエクスポート先を選択してください。',
        CREDIT_CARD_CHARGEDescription:
            'クレジットカード取引の加盟店名を、QuickBooksの該当するベンダーと自動で照合します。ベンダーが存在しない場合は、「Credit Card Misc.」というベンダーを作成して関連付けます。',
        JOURNAL_ENTRY: '仕訳帳エントリ',
        JOURNAL_ENTRYError: '税金が有効な場合、仕訳帳は利用できません。別のエクスポートオプションを選択してください。',
        VENDOR_BILL: '仕入先請求書',
        VENDOR_BILLAccountDescription: 'すべてのクレジットカード取引に適用するベンダーを選択してください。',
        VENDOR_BILLDescription:
            'Tallivoのレポートごとに、最後の経費の日付で明細付きのベンダー請求書を作成し、以下のアカウントに追加します。その期間が締め済みの場合は、次のオープン期間の1日に計上します。',
        VENDOR_BILLError: '場所が有効な場合、ベンダー請求書は利用できません。別のエクスポートオプションを選択してください。',
    },
    accountsDescription: 'QuickBooks Desktopの勘定科目表は、カテゴリとしてTallivoにインポートされます。',
    accountsPayable: '買掛金',
    accountsPayableDescription: 'ベンダー請求書の作成先を選択してください。',
    accountsSwitchDescription: '有効なカテゴリは、メンバーが経費を作成する際に選択できます。',
    accountsSwitchTitle: '新しい勘定科目を、有効と無効のどちらのカテゴリとしてインポートするか選択してください。',
    advancedConfig: {
        autoSyncDescription: 'Tallivoは毎日QuickBooks Desktopと自動で同期します。',
        createEntities: 'エンティティを自動作成',
        createEntitiesDescription: 'QuickBooks Desktopにベンダーが存在しない場合は、Tallivoが自動で作成します。',
    },
    bankAccount: '銀行口座',
    bankAccountDescription: '小切手の振出元を選択してください。',
    classes: 'クラス',
    classesDescription: 'QuickBooks DesktopのクラスをTallivoでどう扱うかを選択してください。',
    creditCardAccount: 'クレジットカードアカウント',
    customers: '顧客/プロジェクト',
    customersDescription: 'QuickBooks Desktopの顧客/プロジェクトをTallivoでどう扱うかを選択してください。',
    date: 'エクスポート日付',
    defaultVendorDescription: 'エクスポート時にすべてのクレジットカード取引に適用する、デフォルトのベンダーを設定します。',
    exportCheckDescription: 'Tallivoのレポートごとに明細付きの小切手を作成し、以下の銀行口座から振り出します。',
    exportCompanyCardsDescription: '会社カードでの購入をQuickBooks Desktopにエクスポートする方法を設定します。',
    exportDate: {
        description: 'レポートをQuickBooks Desktopにエクスポートする際に、この日付を使用します。',
        label: 'エクスポート日付',
        values: {
            LAST_EXPENSE: {
                description: 'レポート内で最も新しい経費の日付です。',
                label: '最後の経費の日付',
            },
            REPORT_EXPORTED: {
                description: 'レポートがQuickBooks Desktopにエクスポートされた日付です。',
                label: 'エクスポート日付',
            },
            REPORT_SUBMITTED: {
                description: 'レポートが承認のために提出された日付です。',
                label: '提出日',
            },
        },
    },
    exportDescription: 'TallivoのデータをQuickBooks Desktopにエクスポートする方法を設定します。',
    exportInvoices: '請求書のエクスポート先',
    exportJournalEntryDescription: 'Tallivoのレポートごとに明細付きの仕訳を作成し、以下のアカウントに計上します。',
    exportOutOfPocketExpensesCheckToggle: '小切手を「後で印刷」にする',
    exportOutOfPocketExpensesDescription: '実費経費をQuickBooks Desktopにエクスポートする方法を設定します。',
    exportTallivoCard: 'Tallivoカードの取引のエクスポート形式',
    exportVendorBillDescription:
        'Tallivoのレポートごとに明細付きのベンダー請求書を作成し、以下のアカウントに追加します。その期間が締め済みの場合は、次のオープン期間の1日に計上します。',
    importDescription: 'QuickBooks DesktopからTallivoにインポートする仕訳の設定を選択してください。',
    items: 'アイテム',
    itemsDescription: 'QuickBooks Desktopの項目をTallivoでどう扱うかを選択してください。',
    noAccountsFound: 'アカウントが見つかりません',
    noAccountsFoundDescription: 'QuickBooks Desktopでアカウントを追加してから、もう一度同期してください',
    notConfigured: '未設定',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktopは、仕訳帳のエクスポートでの税金に対応していません。ワークスペースで税金が有効なため、このエクスポートオプションは利用できません。',
    outOfPocketTaxEnabledError: '税金が有効な場合、仕訳帳は利用できません。別のエクスポートオプションを選択してください。',
    qbdSetup: 'QuickBooks Desktopの設定',
    reportFieldsDisplayedAsDescription: 'レポートレベル',
    requiredSetupDevice: {
        body1: 'この接続は、QuickBooks Desktopの会社ファイルがあるコンピューターから設定する必要があります。',
        body2: '接続後は、どこからでも同期やエクスポートができます。',
        title: 'このデバイスからは接続できません',
    },
    setupPage: {
        body: '設定を完了するには、QuickBooks Desktopを実行しているコンピューターで次のリンクを開いてください。',
        // Needs a component that understands the muted-text and centered-text tags as well as the
        // anchor. The valetorLink value becomes the link target, so it should be a usable address
        // and not a label. The neighbouring setupErrorTitle is plain text and goes with this body
        // as its heading.
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>現在、QuickBooks Desktopとの接続が機能していません。後でもう一度お試しいただき、問題が続く場合は<a href="${valetorLink}">Valetorまでご連絡ください</a>。</centered-text></muted-text>`,
        setupErrorTitle: '問題が発生しました',
        title: 'このリンクを開いて接続',
    },
    tagsDisplayedAsDescription: 'ラインアイテムレベル',
} satisfies TranslationTable['workspace']['qbd'];
