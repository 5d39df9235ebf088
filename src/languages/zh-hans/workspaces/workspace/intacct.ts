/*
 * Supplies the Simplified Chinese wording for the Sage Intacct connection, translating mapping
 * keys through a small lookup table.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes each lookup possibly undefined to the type checker, so readers of this table must
 * handle a key that is not listed.
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: '部门',
    classes: '类',
    locations: '位置',
    customers: '客户',
    projects: '项目',
};

export const intacct = {
    accountTypesDescription: '您的 Sage Intacct 科目表将作为类别导入到 Tallivo。',
    addAUserDefinedDimension: '添加用户定义的维度',
    addUserDefinedDimension: '添加用户定义的维度',
    detailedInstructionsLink: '查看详细说明',
    detailedInstructionsRestOfSentence: '关于添加用户定义的维度。',
    dimensionExists: '已存在具有此名称的维度。',
    displayedAsReportFieldDescription: '所选部门将适用于员工报告中的所有费用。',
    displayedAsTagDescription: '员工报告中的每一笔费用都可以单独选择部门。',
    downloadTallivoPackage: '下载适用于Sage Intacct的Tallivo软件包',
    employeeDefault: 'Sage Intacct 员工默认值',
    employeeDefaultDescription: '如果员工有默认部门，该部门将应用于其在 Sage Intacct 中的费用。',
    enterCredentials: '输入您的 Sage Intacct 凭据',
    entity: '实体',
    expenseTypes: '费用类型',
    expenseTypesDescription: '您的 Sage Intacct 费用类型将作为类别导入到 Tallivo。',
    followSteps: '按照我们指南中的步骤连接 Sage Intacct',
    importTaxDescription: '从 Sage Intacct 导入采购税率。',
    integrationName: '集成名称',
    // "departments" gives "部门"; a key absent from MAPPINGS falls back to the general word "映射".
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? '映射',
    prerequisitesTitle: '在您连接之前...',
    removeDimension: '移除用户定义的维度',
    removeDimensionPrompt: '您确定要删除此用户定义的维度吗？',
    sageIntacctSetup: 'Sage Intacct 设置',
    // The title is inserted as given, so pass display text such as "部门"; a raw key such as
    // "departments" would appear in English.
    toggleImportTitle: ({mappingTitle}) => `选择如何在Tallivo中处理 Sage Intacct 的<strong>${mappingTitle}</strong>。`,
    userDefinedDimension: '用户定义的维度',
    userDefinedDimensions: '用户定义的维度',
    // The one form is a fixed string that already contains 1, while other is a function that needs
    // the count: 3 gives "添加了3个UDD".
    userDimensionsAdded: () => ({one: '添加了1个UDD', other: (count) => `添加了${count}个UDD`}),
} satisfies TranslationTable['workspace']['intacct'];
