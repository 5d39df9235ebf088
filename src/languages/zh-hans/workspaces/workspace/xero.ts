/*
 * Simplified Chinese texts for the Xero connection, covering what is imported (accounts, tracking
 * categories, customers, taxes) and how reports, company card expenses and invoices are exported.
 * Nested values objects map option codes to a label, or to a label with a description. Two
 * functions name the tracking category being mapped; everything else is fixed text.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Several terms recur across entries and should be changed together: "采购账单" names the bill in the
 * export date, its status and the advanced settings, and "银行交易" names the company card export in
 * three places. A new wording in just one of them would make a single setting look like two.
 */
export const xero = {
    accountingMethods: {
        alternateText: {
            ACCRUAL: '自付费用将在最终批准时导出',
            CASH: '自付费用将在支付时导出',
        },
        description: '选择何时导出费用：',
        label: '何时导出',
        values: {
            ACCRUAL: '权责发生制',
            CASH: '收付实现制',
        },
    },
    accountsDescription: '您的 Xero 科目表将作为类别导入到 Tallivo。',
    accountsSwitchDescription: '成员创建费用时可以选择已启用的类别。',
    accountsSwitchTitle: '选择将新科目导入为已启用还是已禁用的类别。',
    advancedConfig: {
        autoSyncDescription: 'Tallivo将每天自动与Xero同步。',
        invoiceAccountSelectorDescription: '选择接收发票款项的账户，我们会在Xero中创建收款记录。',
        purchaseBillStatusTitle: '采购账单状态',
        reimbursedReportsDescription: '每当使用 Tallivo ACH 支付报告时，相应的账单付款将在以下 Xero 账户中创建。',
        xeroBillPaymentAccount: 'Xero 账单付款账户',
        xeroBillPaymentAccountDescription: '选择支付账单的账户，我们会在Xero中创建付款。',
        xeroInvoiceDaruzuzionAccount: 'Xero 发票收款账户',
    },
    bankTransactions: '银行交易',
    customers: '向客户转收费用',
    customersDescription:
        '选择是否在Tallivo中向客户转收费用。您的 Xero 客户联系人可以作为标签添加到费用上，并以销售发票的形式导出到 Xero。',
    exportDate: {
        description: '将报告导出到 Xero 时使用此日期。',
        label: '采购账单日期',
        values: {
            LAST_EXPENSE: {
                description: '报告中最近费用的日期。',
                label: '最近费用日期',
            },
            REPORT_EXPORTED: {
                description: '报告导出到 Xero 的日期。',
                label: '导出日期',
            },
            REPORT_SUBMITTED: {
                description: '报告提交审批的日期。',
                label: '提交日期',
            },
        },
    },
    exportDeepDiveCompanyCard: '导出的费用将作为银行交易过账到以下 Xero 银行账户，交易日期与银行对账单上的日期一致。',
    exportDescription: '配置Tallivo数据导出到 Xero 的方式。',
    exportExpensesDescription: '报告将按下方所选的日期和状态导出为采购账单。',
    exportInvoices: '将发票导出为',
    exportInvoicesDescription: '销售发票始终显示发票的发送日期。',
    importDescription: '选择要从 Xero 导入到Tallivo的编码配置。',
    invoiceStatus: {
        description: '将采购账单导出到 Xero 时使用此状态。',
        label: '采购账单状态',
        values: {
            AWT_APPROVAL: '等待批准',
            AWT_PAYMENT: '等待付款',
            DRAFT: '草稿',
        },
    },
    // The sentence deliberately stops after "to": "Region" gives "将 Xero Region 映射到", leaving the
    // target to be shown elsewhere.
    mapTrackingCategoryTo: ({categoryName}) => `将 Xero ${categoryName} 映射到`,
    // Here the category name comes first and Xero is the destination, so this can't be derived
    // from the label above.
    mapTrackingCategoryToDescription: ({categoryName}) => `选择将 ${categoryName} 映射到 Xero 的位置。`,
    noAccountsFound: '未找到账户',
    noAccountsFoundDescription: '请在Xero中添加账户并再次同步连接',
    notConfigured: '未配置',
    notImported: '未导入',
    organization: 'Xero 组织',
    organizationDescription: '选择要从中导入数据的 Xero 组织。',
    purchaseBill: '采购账单',
    purchaseBillDate: '采购账单日期',
    salesInvoice: '销售发票',
    taxesDescription: '选择如何在Tallivo中处理 Xero 的税款。',
    trackingCategories: '跟踪类别',
    trackingCategoriesDescription: '选择如何在Tallivo中处理 Xero 的跟踪类别。',
    trackingCategoriesOptions: {
        DEFAULT: 'Xero 联系人默认值',
        REPORT_FIELD: '报告字段',
        TAG: '标签',
    },
    xeroBankAccount: 'Xero 银行账户',
    xeroBankAccountDescription: '选择将费用作为银行交易过账到哪个账户。',
} satisfies TranslationTable['workspace']['xero'];
