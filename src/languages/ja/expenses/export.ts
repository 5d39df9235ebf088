/*
 * Names the export choices in Japanese and tells the user that the file will be sent shortly.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    basicExport: '基本エクスポート',
    expenseLevelExport: 'すべてのデータ - 経費レベル',
    exportInProgress: 'エクスポート中',
    reportLevelExport: 'すべてのデータ - レポートレベル',
    valetorWillSend: 'まもなくValetorがファイルをお送りします。',
} satisfies TranslationTable['export'];
