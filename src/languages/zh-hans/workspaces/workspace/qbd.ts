/*
 * Supplies the Simplified Chinese wording for the QuickBooks Desktop connection, covering setup,
 * imports, exports and advanced options. Nearly everything is a fixed string grouped by settings
 * topic; the setup error is the exception, since it needs a contact link from the caller. Keys
 * written in capitals are option identifiers, and the texts beside them are their labels and
 * explanations.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Keys in accounts combine an export type with a suffix: CHECK is the label, CHECKDescription
 * explains the result, CHECKAccountDescription asks for the account and CHECKError says why the
 * option is unavailable. Not every type has every suffix; JOURNAL_ENTRY, for instance, has only a
 * label and an error. Some sentences appear twice and should be edited in pairs: CHECKDescription
 * with exportCheckDescription, VENDOR_BILLDescription with exportVendorBillDescription, and
 * JOURNAL_ENTRYError with outOfPocketTaxEnabledError.
 */
export const qbd = {
    account: '账户',
    accountDescription: '选择日记账分录的过账账户。',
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
    accounts: {
        CHECK: '支票',
        CHECKAccountDescription: '选择开具支票的账户。',
        CHECKDescription: '我们会为每份Tallivo报告创建一张列明明细的支票，并从以下银行账户开出。',
        CHECKError: '启用位置时无法使用支票。请选择其他导出选项。',
        CREDIT_CARD_CHARGE: '信用卡',
        CREDIT_CARD_CHARGEAccountDescription: '选择信用卡交易的导出位置。',
        CREDIT_CARD_CHARGEDescription:
            '我们会自动将信用卡交易的商家名称与 QuickBooks 中对应的供应商匹配。如果没有对应的供应商，我们会创建名为“Credit Card Misc.”的供应商进行关联。',
        JOURNAL_ENTRY: '日记账分录',
        JOURNAL_ENTRYError: '启用税收时，日记分录不可用。请选择其他导出选项。',
        VENDOR_BILL: '供应商账单',
        VENDOR_BILLAccountDescription: '选择适用于所有信用卡交易的供应商。',
        VENDOR_BILLDescription:
            '我们会按最后一笔费用的日期，为每份Tallivo报告创建一张列明明细的供应商账单，并记入以下账户。如果该期间已结账，将过账到下一个未结账期间的第一天。',
        VENDOR_BILLError: '启用位置时，供应商账单不可用。请选择其他导出选项。',
    },
    accountsDescription: '您的 QuickBooks Desktop 科目表将作为类别导入到 Tallivo。',
    accountsPayable: '应付账款',
    accountsPayableDescription: '选择在哪个账户创建供应商账单。',
    accountsSwitchDescription: '成员创建费用时可以选择已启用的类别。',
    accountsSwitchTitle: '选择将新科目导入为已启用还是已禁用的类别。',
    advancedConfig: {
        autoSyncDescription: 'Tallivo将每天自动与 QuickBooks Desktop 同步。',
        createEntities: '自动创建实体',
        createEntitiesDescription: '如果供应商尚不存在，Tallivo会在 QuickBooks Desktop 中自动创建。',
    },
    bankAccount: '银行账户',
    bankAccountDescription: '选择开具支票的账户。',
    classes: '类',
    classesDescription: '选择如何在Tallivo中处理 QuickBooks Desktop 的类。',
    creditCardAccount: '信用卡账户',
    customers: '客户/项目',
    customersDescription: '选择如何在Tallivo中处理 QuickBooks Desktop 的客户/项目。',
    date: '导出日期',
    defaultVendorDescription: '设置默认供应商，导出时将应用于所有信用卡交易。',
    exportCheckDescription: '我们会为每份Tallivo报告创建一张列明明细的支票，并从以下银行账户开出。',
    exportCompanyCardsDescription: '设置公司卡消费导出到 QuickBooks Desktop 的方式。',
    exportDate: {
        description: '将报告导出到 QuickBooks Desktop 时使用此日期。',
        label: '导出日期',
        values: {
            LAST_EXPENSE: {
                description: '报告中最近费用的日期。',
                label: '最近费用日期',
            },
            REPORT_EXPORTED: {
                description: '报告导出到 QuickBooks Desktop 的日期。',
                label: '导出日期',
            },
            REPORT_SUBMITTED: {
                description: '报告提交审批的日期。',
                label: '提交日期',
            },
        },
    },
    exportDescription: '配置Tallivo数据导出到 QuickBooks Desktop 的方式。',
    exportInvoices: '将发票导出到',
    exportJournalEntryDescription: '我们会为每份Tallivo报告创建一条列明明细的日记账分录，并过账到以下账户。',
    exportOutOfPocketExpensesCheckToggle: '将支票标记为“稍后打印”',
    exportOutOfPocketExpensesDescription: '设置自付费用导出到 QuickBooks Desktop 的方式。',
    exportTallivoCard: '将Tallivo卡交易导出为',
    exportVendorBillDescription:
        '我们会为每份Tallivo报告创建一张列明明细的供应商账单，并记入以下账户。如果该期间已结账，将过账到下一个未结账期间的第一天。',
    importDescription: '选择要从 QuickBooks Desktop 导入到Tallivo的编码配置。',
    items: '货品',
    itemsDescription: '选择如何在Tallivo中处理 QuickBooks Desktop 的货品。',
    noAccountsFound: '未找到账户',
    noAccountsFoundDescription: '请在 QuickBooks Desktop 中添加账户并再次同步连接',
    notConfigured: '未配置',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop 不支持在导出的日记账分录中包含税款。您的工作区已启用税款，因此无法使用此导出选项。',
    outOfPocketTaxEnabledError: '启用税收时，日记分录不可用。请选择其他导出选项。',
    qbdSetup: 'QuickBooks Desktop 设置',
    reportFieldsDisplayedAsDescription: '报告级别',
    requiredSetupDevice: {
        body1: '您需要从托管 QuickBooks Desktop 公司文件的计算机上设置此连接。',
        body2: '连接后，您就可以随时随地同步和导出。',
        title: '无法从此设备连接',
    },
    setupPage: {
        body: '要完成设置，请在运行 QuickBooks Desktop 的计算机上打开以下链接。',
        // The caller supplies the address, which is placed inside the quoted href attribute. The
        // text tells the user to retry first and to use the link only if the problem persists. The
        // a, centered-text and muted-text tags are nested, so they must close in reverse order
        // when the sentence is changed.
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>QuickBooks Desktop 连接暂时无法正常工作。请稍后再试，如果问题仍然存在，<a href="${valetorLink}">请联系Valetor</a>。</centered-text></muted-text>`,
        setupErrorTitle: '出现错误',
        title: '打开此链接进行连接',
    },
    tagsDisplayedAsDescription: '逐项级别',
} satisfies TranslationTable['workspace']['qbd'];
