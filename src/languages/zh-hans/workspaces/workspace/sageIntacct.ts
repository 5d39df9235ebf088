/*
 * Simplified Chinese texts for the Sage Intacct connection: importing employees, choosing how and
 * when expenses are exported, and syncing payments. Upper-case keys stand for option codes and the
 * values are what people read, so translate the values and leave the keys alone. The one function
 * adapts its sentence to the kind of expense.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * ACCRUAL and CASH occur under both alternateText and values: one holds the explanation, the other
 * the short name, so the two must be kept in step.
 */
export const sageIntacct = {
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
    autoSync: '自动同步',
    autoSyncDescription: 'Tallivo将每天自动与Sage Intacct同步。',
    creditCardAccount: '信用卡账户',
    defaultVendor: '默认供应商',
    // Only the negation changes: true yields "可报销费用", false puts "不" in front and yields "不可报销费用".
    defaultVendorDescription: ({isReimbursable}) =>
        `设置一个默认供应商，将适用于在 Sage Intacct 中没有匹配供应商的${isReimbursable ? '' : '不'}可报销费用。`,
    exportDate: {
        description: '将报告导出到 Sage Intacct 时使用此日期。',
        label: '导出日期',
        values: {
            EXPORTED: {
                description: '报告导出到 Sage Intacct 的日期。',
                label: '导出日期',
            },
            LAST_EXPENSE: {
                description: '报告中最近费用的日期。',
                label: '最近费用日期',
            },
            SUBMITTED: {
                description: '报告提交审批的日期。',
                label: '提交日期',
            },
        },
    },
    exportDescription: '配置Tallivo数据导出到 Sage Intacct 的方式。',
    exportPreferredExporterNote:
        '首选导出人可以是任何工作区管理员；但如果您在域设置中为各张公司卡设置了不同的导出账户，此人还必须是域名管理员。',
    exportPreferredExporterSubNote: '设置后，首选导出人将在其账户中看到待导出的报告。',
    inviteEmployees: '邀请员工',
    inviteEmployeesDescription: '导入 Sage Intacct 员工记录并邀请员工加入此工作区。审批工作流程默认为经理审批，可在“成员”页面进一步配置。',
    noAccountsFound: '未找到账户',
    noAccountsFoundDescription: '请在 Sage Intacct 中添加账户并再次同步连接。',
    nonReimbursableExpenses: {
        description: '设置公司卡消费导出到 Sage Intacct 的方式。',
        values: {
            CREDIT_CARD_CHARGE: '信用卡',
            VENDOR_BILL: '供应商账单',
        },
    },
    notConfigured: '未配置',
    paymentAccount: 'Sage Intacct付款账户',
    preferredExporter: '首选导出人',
    reimbursableExpenses: {
        description: '设置自付费用导出到 Sage Intacct 的方式。',
        values: {
            EXPENSE_REPORT: '费用报告',
            VENDOR_BILL: '供应商账单',
        },
    },
    syncReimbursedReports: '同步已报销的报告',
    syncReimbursedReportsDescription: '每当使用 Tallivo ACH 支付报告时，相应的账单付款将在以下 Sage Intacct 账户中创建。',
    taxSolution: '税务方案',
} satisfies TranslationTable['workspace']['sageIntacct'];
