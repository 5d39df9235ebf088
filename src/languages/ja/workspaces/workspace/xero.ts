/*
 * Supplies the Japanese text for connecting a workspace to Xero and configuring import, export and
 * sync. Expenses leave as purchase bills or bank transactions and customer rebilling as sales
 * invoices, and the wording keeps these three apart. Status, date and tracking choices are keyed
 * by option codes, with the translated label as the value. Only the two tracking category texts
 * are built from input.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Option codes such as AWT_PAYMENT or REPORT_FIELD are keys to match on and must stay as they are;
 * only their values are for display. The bill status label occurs twice, as
 * purchaseBillStatusTitle and as invoiceStatus.label, and the bill date label as purchaseBillDate
 * and exportDate.label, so a change of wording should reach both places.
 */
export const xero = {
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
    accountsDescription: 'Xeroの勘定科目表は、カテゴリとしてTallivoにインポートされます。',
    accountsSwitchDescription: '有効なカテゴリは、メンバーが経費を作成する際に選択できます。',
    accountsSwitchTitle: '新しい勘定科目を、有効と無効のどちらのカテゴリとしてインポートするか選択してください。',
    advancedConfig: {
        autoSyncDescription: 'Tallivoは毎日Xeroと自動で同期します。',
        invoiceAccountSelectorDescription: '請求代金の入金先を選択してください。Xeroに支払いを作成します。',
        purchaseBillStatusTitle: '購入請求書のステータス',
        reimbursedReportsDescription:
            'Tallivo ACHでレポートが支払われるたびに、対応する請求書の支払いが以下のXeroのアカウントに作成されます。',
        xeroBillPaymentAccount: 'Xeroの請求書支払い口座',
        xeroBillPaymentAccountDescription: '請求書の支払い元を選択してください。Xeroに支払いを作成します。',
        xeroInvoiceDaruzuzionAccount: 'Xeroの請求代金の回収口座',
    },
    bankTransactions: '銀行取引',
    customers: '顧客への再請求',
    customersDescription:
        'Tallivoで顧客に再請求するかどうかを選択してください。Xeroの顧客の連絡先を経費にタグ付けでき、売上請求書としてXeroにエクスポートされます。',
    exportDate: {
        description: 'レポートをXeroにエクスポートする際に、この日付を使用します。',
        label: '購入請求書の日付',
        values: {
            LAST_EXPENSE: {
                description: 'レポート内で最も新しい経費の日付です。',
                label: '最後の経費の日付',
            },
            REPORT_EXPORTED: {
                description: 'レポートがXeroにエクスポートされた日付です。',
                label: 'エクスポート日付',
            },
            REPORT_SUBMITTED: {
                description: 'レポートが承認のために提出された日付です。',
                label: '提出日',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'エクスポートした経費は、以下のXeroの銀行口座に銀行取引として計上され、取引日は銀行の明細書の日付と一致します。',
    exportDescription: 'TallivoのデータをXeroにエクスポートする方法を設定します。',
    exportExpensesDescription: 'レポートは、以下で選択した日付とステータスの購入請求書としてエクスポートされます。',
    exportInvoices: '請求書のエクスポート形式',
    exportInvoicesDescription: '売上請求書には、常に請求書の送信日が表示されます。',
    importDescription: 'XeroからTallivoにインポートする仕訳の設定を選択してください。',
    invoiceStatus: {
        description: '購入請求書をXeroにエクスポートする際に、このステータスを使用します。',
        label: '購入請求書のステータス',
        values: {
            AWT_APPROVAL: '承認待ち',
            AWT_PAYMENT: '支払い待ち',
            DRAFT: '下書き',
        },
    },
    // The category name is inserted as given: "地域" produces "Xeroの地域のマッピング先".
    mapTrackingCategoryTo: ({categoryName}) => `Xeroの${categoryName}のマッピング先`,
    // The longer companion to mapTrackingCategoryTo; pass both the same categoryName so that label
    // and description agree.
    mapTrackingCategoryToDescription: ({categoryName}) => `Xeroにエクスポートする際の${categoryName}のマッピング先を選択してください。`,
    noAccountsFound: 'アカウントが見つかりません',
    noAccountsFoundDescription: 'Xeroでアカウントを追加してから、もう一度同期してください',
    notConfigured: '未設定',
    notImported: 'インポートされていません',
    organization: 'Xeroの組織',
    organizationDescription: 'データのインポート元となるXeroの組織を選択してください。',
    purchaseBill: '購入請求書',
    purchaseBillDate: '購入請求書の日付',
    salesInvoice: '売上請求書',
    taxesDescription: 'Xeroの税金をTallivoでどう扱うかを選択してください。',
    trackingCategories: 'トラッキングカテゴリ',
    trackingCategoriesDescription: 'XeroのトラッキングカテゴリをTallivoでどう扱うかを選択してください。',
    trackingCategoriesOptions: {
        DEFAULT: 'Xeroの連絡先のデフォルト',
        REPORT_FIELD: 'レポートフィールド',
        TAG: 'タグ',
    },
    xeroBankAccount: 'Xeroの銀行口座',
    xeroBankAccountDescription: '経費を銀行取引として計上する口座を選択してください。',
} satisfies TranslationTable['workspace']['xero'];
