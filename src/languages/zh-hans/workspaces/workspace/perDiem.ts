/*
 * Supplies the Simplified Chinese wording for managing per diem rates, including the deletion and
 * bulk-edit warnings.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const perDiem = {
    amount: '金额',
    areYouSureDelete: () => ({one: '您确定要删除此费率吗？', other: '您确定要删除这些费率吗？'}),
    deletePerDiemRate: '删除每日津贴费率',
    deleteRates: () => ({one: '删除费率', other: '删除费率'}),
    // Warns that the edit reaches all subrates of the destination, not just the one opened.
    editCurrencySubtitle: ({destination}) => `更新此货币将更改所有${destination}的每日津贴子费率。`,
    editDestinationSubtitle: ({destination}) => `更新此目的地将更改所有${destination}的每日津贴子费率。`,
    editPerDiemRate: '编辑每日津贴费率',
    editPerDiemRates: '编辑每日津贴费率',
    emptyList: {
        subtitle: '设置每日津贴标准以控制员工的日常支出。从电子表格导入费率即可开始。',
        title: '每日津贴',
    },
    findPerDiemRate: '查找每日津贴费率',
    importPerDiemRates: '导入每日津贴费率',
    // Repeats the first sentence of emptyList.subtitle, so reword both together.
    subtitle: () => `<muted-text>设置每日津贴标准以控制员工的日常支出。<a href="${CONST.DEEP_DIVE_PER_DIEM}">了解更多</a>。</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
