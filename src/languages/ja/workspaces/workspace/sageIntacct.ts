/*
 * Supplies the Japanese text for connecting a workspace to Sage Intacct and setting up export,
 * employee import and sync. Export wording is split by kind of expense: company card purchases and
 * out-of-pocket costs have their own descriptions and their own sets of target formats. The only
 * computed text is the default vendor description, which switches between those two kinds.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The exportDate codes here are EXPORTED and SUBMITTED, not the REPORT_EXPORTED and
 * REPORT_SUBMITTED used for the QuickBooks and Xero texts, so lookups cannot be shared between
 * them unchanged. VENDOR_BILL appears under both expense kinds, while CREDIT_CARD_CHARGE belongs
 * only to the non-reimbursable one and EXPENSE_REPORT only to the reimbursable one.
 */
export const sageIntacct = {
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
    autoSync: '自動同期',
    autoSyncDescription: 'Tallivoは毎日Sage Intacctと自動で同期します。',
    creditCardAccount: 'クレジットカードアカウント',
    defaultVendor: 'デフォルトのベンダー',
    // The choice completes a word begun before it: true gives "払い戻し可能な経費", false gives
    // "払い戻し不可の経費". Both fragments must keep the ending that links them to the noun.
    defaultVendorDescription: ({isReimbursable}) =>
        `Sage Intacctに一致するベンダーがない場合に、払い戻し${isReimbursable ? '可能な' : '不可の'}経費に適用するデフォルトのベンダーを設定します。`,
    exportDate: {
        description: 'レポートをSage Intacctにエクスポートする際に、この日付を使用します。',
        label: 'エクスポート日付',
        values: {
            EXPORTED: {
                description: 'レポートがSage Intacctにエクスポートされた日付です。',
                label: 'エクスポート日付',
            },
            LAST_EXPENSE: {
                description: 'レポート内で最も新しい経費の日付です。',
                label: '最後の経費の日付',
            },
            SUBMITTED: {
                description: 'レポートが承認のために提出された日付です。',
                label: '提出日',
            },
        },
    },
    exportDescription: 'TallivoのデータをSage Intacctにエクスポートする方法を設定します。',
    exportPreferredExporterNote:
        '優先エクスポーターにはワークスペースの任意の管理者を指定できます。ただし、ドメイン設定で会社カードごとに異なるエクスポート先を設定する場合は、ドメイン管理者でもある必要があります。',
    exportPreferredExporterSubNote: '設定すると、優先エクスポーターのアカウントにエクスポート対象のレポートが表示されます。',
    inviteEmployees: '従業員を招待する',
    inviteEmployeesDescription:
        'Sage Intacctの従業員レコードをインポートし、従業員をこのワークスペースに招待します。承認ワークフローはデフォルトでマネージャー承認になり、メンバーページでさらに設定できます。',
    noAccountsFound: 'アカウントが見つかりません',
    noAccountsFoundDescription: 'Sage Intacctでアカウントを追加してから、もう一度同期してください',
    nonReimbursableExpenses: {
        description: '会社カードでの購入をSage Intacctにエクスポートする方法を設定します。',
        values: {
            CREDIT_CARD_CHARGE: 'クレジットカード',
            VENDOR_BILL: '仕入先請求書',
        },
    },
    notConfigured: '未設定',
    paymentAccount: 'Sage Intacctの支払い口座',
    preferredExporter: '優先エクスポーター',
    reimbursableExpenses: {
        description: '実費経費をSage Intacctにエクスポートする方法を設定します。',
        values: {
            EXPENSE_REPORT: '経費報告書',
            VENDOR_BILL: '仕入先請求書',
        },
    },
    syncReimbursedReports: '払い戻されたレポートを同期する',
    syncReimbursedReportsDescription:
        'Tallivo ACHでレポートが支払われるたびに、対応する請求書の支払いが以下のSage Intacctのアカウントに作成されます。',
    taxSolution: '税務ソリューション',
} satisfies TranslationTable['workspace']['sageIntacct'];
