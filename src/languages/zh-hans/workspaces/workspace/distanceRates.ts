/*
 * Supplies the Simplified Chinese wording for managing a workspace's distance rates, with one and
 * other forms where the text depends on how many rates are selected.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: '添加费率',
    // Here the two forms differ, "此费率" for one rate and "这些费率" for several. The button texts below
    // repeat one wording because the Chinese noun does not change with number.
    areYouSureDelete: () => ({one: '您确定要删除此费率吗？', other: '您确定要删除这些费率吗？'}),
    centrallyManage: '集中管理费率，按英里或公里跟踪，并设置默认类别。',
    deleteDistanceRate: '删除距离费率',
    deleteRates: () => ({one: '删除费率', other: '删除费率'}),
    disableRates: () => ({one: '禁用费率', other: '禁用费率'}),
    distance: '距离',
    enableRate: '启用费率',
    enableRates: () => ({one: '启用费率', other: '启用费率'}),
    errors: {
        existingRateName: '具有此名称的距离费率已存在',
        rateNameRequired: '费率名称是必需的',
    },
    findRate: '查找费率',
    oopsNotSoFast: '哎呀！别这么快...',
    rate: '费率',
    status: '状态',
    taxFeatureNotEnabledMessage: '<muted-text>要使用此功能，必须在工作区启用税费。前往 <a href="#">更多功能</a> 进行该更改。</muted-text>',
    trackTax: '跟踪税款',
    unit: '单位',
    workspaceNeeds: '工作区至少需要一个启用的距离费率。',
} satisfies TranslationTable['workspace']['distanceRates'];
