/*
 * Chinese names for export formats and their progress. The constant is called `exportTexts`
 * because `export` is a reserved word.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    basicExport: '基本导出',
    expenseLevelExport: '所有数据 - 费用级别',
    exportInProgress: '正在导出',
    reportLevelExport: '所有数据 - 报告级别',
    valetorWillSend: 'Valetor 很快会将文件发送给您。',
} satisfies TranslationTable['export'];
