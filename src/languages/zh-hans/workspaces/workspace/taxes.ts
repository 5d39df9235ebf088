/*
 * Simplified Chinese texts for a workspace's tax rates: actions, validation errors and defaults.
 * Functions supply plural forms or insert a count, a link or a connection name.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: '删除费率',
        deleteMultiple: '删除费率',
        disable: '禁用费率',
        // Both forms read the same because Chinese nouns don't change with number; the shape still
        // has to offer one and other.
        disableTaxRates: () => ({one: '禁用费率', other: '禁用费率'}),
        enable: '启用费率',
        enableTaxRates: () => ({one: '启用费率', other: '启用费率'}),
    },
    addRate: '添加税率',
    customTaxName: '自定义税名',
    // Despite its name, taxAmount is how many taxes are being deleted: 3 gives "3 个税项".
    deleteMultipleTaxConfirmation: ({taxAmount}) => `您确定要删除 ${taxAmount} 个税项吗？`,
    deleteTaxConfirmation: '您确定要删除此税项吗？',
    error: {
        createFailureMessage: '创建税率时发生错误。请重试或向Valetor寻求帮助。',
        customNameRequired: '自定义税名是必需的',
        deleteFailureMessage: '删除税率时发生错误。请重试或向Valetor寻求帮助。',
        taxCodeAlreadyExists: '此税码已被使用',
        taxRateAlreadyExists: '此税名已被使用',
        updateFailureMessage: '更新税率时发生错误。请重试或向Valetor寻求帮助。',
        updateTaxClaimableFailureMessage: '可报销部分必须小于距离费率金额',
        valuePercentageRange: '请输入0到100之间的有效百分比',
    },
    findTaxRate: '查找税率',
    foreignDefault: '外币默认值',
    // The link covers the connection name together with "设置", so the whole phrase is clickable.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `以下税项导入自您的<a href="${settingsLink}">${connectionName}设置</a>。`,
    subtitle: '添加税名和税率，并设置默认值。',
    taxCode: '税码',
    taxRate: '税率',
    taxReclaimableOn: '可抵扣税款的部分',
    updateTaxCodeFailureMessage: '更新税码时发生错误，请重试',
    value: '值',
    workspaceDefault: '工作区货币默认值',
} satisfies TranslationTable['workspace']['taxes'];
