/*
 * Supplies the Japanese text for connecting a workspace to QuickBooks Online and configuring it.
 * It covers what is imported (accounts, classes, customers, locations, taxes), how expenses and
 * invoices are exported, and the automatic sync and payment options. All entries are fixed
 * strings, so nothing is computed here. Export destinations are identified by lower-case codes
 * such as bill, check and journal_entry, and the same codes key the labels, the setup hints and
 * the account errors. A change to one of these codes therefore has to be carried through all of
 * those groups together.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Suffixes on the accounts keys mark the role of the text, as in billAccountDescription or
 * billError, and the sets are uneven: check and journal_entry have only a label and an Error,
 * while credit_card and debit_card have descriptions but no Error. The Error texts give two
 * different reasons: bills and checks are ruled out by locations, journal entries by taxes. The
 * bill text also states a date rule: with a last expense on 28 March, March closed and April open,
 * the bill is posted on 1 April. Keep that rule in step with exportVendorBillDescription, which
 * repeats it.
 */
export const qbo = {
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
        bill: '仕入先請求書',
        billAccountDescription: 'すべてのクレジットカード取引に適用するベンダーを選択してください。',
        billDescription:
            'Tallivoのレポートごとに、最後の経費の日付で明細付きのベンダー請求書を作成し、以下のアカウントに追加します。その期間が締め済みの場合は、次のオープン期間の1日に計上します。',
        billError: '場所が有効な場合、ベンダー請求書は利用できません。別のエクスポートオプションを選択してください。',
        check: '小切手',
        checkError: '場所が有効な場合、小切手は利用できません。別のエクスポートオプションを選択してください。',
        credit_card: 'クレジットカード',
        credit_cardAccountDescription: 'クレジットカード取引のエクスポート先を選択してください。',
        credit_cardDescription:
            'クレジットカード取引の加盟店名を、QuickBooksの該当するベンダーと自動で照合します。ベンダーが存在しない場合は、「Credit Card Misc.」というベンダーを作成して関連付けます。',
        debit_card: 'デビットカード',
        debit_cardAccountDescription: 'デビットカード取引のエクスポート先を選択してください。',
        debit_cardDescription:
            'デビットカード取引の加盟店名を、QuickBooksの該当するベンダーと自動で照合します。ベンダーが存在しない場合は、「Debit Card Misc.」というベンダーを作成して関連付けます。',
        journal_entry: '仕訳帳エントリ',
        journal_entryError: '税金が有効な場合、仕訳帳は利用できません。別のエクスポートオプションを選択してください。',
    },
    accountsDescription: 'QuickBooks Onlineの勘定科目表は、カテゴリとしてTallivoにインポートされます。',
    accountsPayable: '買掛金',
    accountsPayableDescription: 'ベンダー請求書の作成先を選択してください。',
    accountsSwitchDescription: '有効なカテゴリは、メンバーが経費を作成する際に選択できます。',
    accountsSwitchTitle: '新しい勘定科目を、有効と無効のどちらのカテゴリとしてインポートするか選択してください。',
    advancedConfig: {
        accountSelectDescription: '請求書の支払い元を選択してください。QuickBooks Onlineに支払いを作成します。',
        autoSyncDescription: 'Tallivoは毎日QuickBooks Onlineと自動で同期します。',
        createEntities: 'エンティティを自動作成',
        createEntitiesDescription:
            'QuickBooks Onlineにベンダーが存在しない場合はTallivoが自動で作成し、請求書のエクスポート時には顧客も自動で作成します。',
        inviteEmployees: '従業員を招待する',
        inviteEmployeesDescription: 'QuickBooks Onlineの従業員レコードをインポートし、従業員をこのワークスペースに招待します。',
        invoiceAccountSelectorDescription: '請求代金の入金先を選択してください。QuickBooks Onlineに支払いを作成します。',
        qboBillPaymentAccount: 'QuickBooksの請求書支払い口座',
        qboInvoiceDaruzuzionAccount: 'QuickBooksの請求代金の回収口座',
        reimbursedReportsDescription:
            'Tallivo ACHでレポートが支払われるたびに、対応する請求書の支払いが以下のQuickBooks Onlineのアカウントに作成されます。',
    },
    archive: '売掛金アーカイブ',
    bankAccount: '銀行口座',
    bankAccountDescription: '小切手の振出元を選択してください。',
    classes: 'クラス',
    classesDescription: 'QuickBooks OnlineのクラスをTallivoでどう扱うかを選択してください。',
    companyCardsLocationEnabledDescription:
        'QuickBooks Onlineは、ベンダー請求書のエクスポートでの場所に対応していません。ワークスペースで場所が有効なため、このエクスポートオプションは利用できません。',
    connectedTo: '接続先',
    creditCardAccount: 'クレジットカードアカウント',
    customers: '顧客/プロジェクト',
    customersDescription: 'QuickBooks Onlineの顧客/プロジェクトをTallivoでどう扱うかを選択してください。',
    date: 'エクスポート日付',
    defaultVendorDescription: 'エクスポート時にすべてのクレジットカード取引に適用する、デフォルトのベンダーを設定します。',
    exportCheckDescription: 'Tallivoのレポートごとに明細付きの小切手を作成し、以下の銀行口座から振り出します。',
    exportCompanyCardsDescription: '会社カードでの購入をQuickBooks Onlineにエクスポートする方法を設定します。',
    exportDate: {
        description: 'レポートをQuickBooks Onlineにエクスポートする際に、この日付を使用します。',
        label: 'エクスポート日付',
        values: {
            LAST_EXPENSE: {
                description: 'レポート内で最も新しい経費の日付です。',
                label: '最後の経費の日付',
            },
            REPORT_EXPORTED: {
                description: 'レポートがQuickBooks Onlineにエクスポートされた日付です。',
                label: 'エクスポート日付',
            },
            REPORT_SUBMITTED: {
                description: 'レポートが承認のために提出された日付です。',
                label: '提出日',
            },
        },
    },
    exportDescription: 'TallivoのデータをQuickBooks Onlineにエクスポートする方法を設定します。',
    exportDestinationAccountsMisconfigurationError: {
        bill: 'ベンダー請求書のエクスポートに有効なアカウントを選択してください',
        check: '小切手のエクスポートに有効なアカウントを選択してください',
        journal_entry: '仕訳のエクスポートに有効なアカウントを選択してください',
    },
    exportDestinationSetupAccountsInfo: {
        bill: 'ベンダー請求書のエクスポートを使うには、QuickBooks Onlineで買掛金勘定を設定してください',
        check: '小切手のエクスポートを使うには、QuickBooks Onlineで銀行口座を設定してください',
        journal_entry: '仕訳のエクスポートを使うには、QuickBooks Onlineで仕訳用の勘定を設定してください',
    },
    exportInvoices: '請求書のエクスポート先',
    exportInvoicesDescription: '請求書をQuickBooks Onlineにエクスポートする際に、このアカウントを使用します。',
    exportJournalEntryDescription: 'Tallivoのレポートごとに明細付きの仕訳を作成し、以下のアカウントに計上します。',
    exportOutOfPocketExpensesDescription: '実費経費をQuickBooks Onlineにエクスポートする方法を設定します。',
    exportTallivoCard: 'Tallivoカードの取引のエクスポート形式',
    exportVendorBillDescription:
        'Tallivoのレポートごとに明細付きのベンダー請求書を作成し、以下のアカウントに追加します。その期間が締め済みの場合は、次のオープン期間の1日に計上します。',
    importDescription: 'QuickBooks OnlineからTallivoにインポートする仕訳の設定を選択してください。',
    locations: '場所',
    locationsDescription: 'QuickBooks Onlineの場所をTallivoでどう扱うかを選択してください。',
    locationsLineItemsRestrictionDescription:
        'QuickBooks Onlineは、小切手やベンダー請求書での明細単位の場所に対応していません。明細単位で場所を使うには、仕訳とクレジット/デビットカード経費を使用してください。',
    noAccountsFound: 'アカウントが見つかりません',
    noAccountsFoundDescription: 'QuickBooks Onlineでアカウントを追加してから、もう一度同期してください',
    notConfigured: '未設定',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Onlineは、仕訳帳のエクスポートでの税金に対応していません。ワークスペースで税金が有効なため、このエクスポートオプションは利用できません。',
    outOfPocketTaxEnabledError: '税金が有効な場合、仕訳帳は利用できません。別のエクスポートオプションを選択してください。',
    receivable: '売掛金',
    taxesDescription: 'QuickBooks Onlineの税金をTallivoでどう扱うかを選択してください。',
    taxesJournalEntrySwitchNote:
        'QuickBooks Onlineは、仕訳帳での税金に対応していません。エクスポートオプションをベンダー請求書または小切手に変更してください。',
    vendor: 'ベンダー',
} satisfies TranslationTable['workspace']['qbo'];
