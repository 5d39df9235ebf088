/*
 * Japanese copy for product training tooltips, held as plain string constants. The satisfies check
 * compares the object with its translation table entry at compile time without widening it to that
 * type. Each string is wrapped in a tooltip tag except tryItOut, which is bare text.
 */
import type {TranslationTable} from '@src/languages/types';

export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>ここから<strong>Sidekarアカウント</strong>にアクセスできます</tooltip>',
    outstandingFilter: '<tooltip><strong>承認が必要な</strong>経費に絞り込みます</tooltip>',
    saveSearchTooltip: '<tooltip>ここで<strong>保存した検索に名前を付け直す</strong>ことができます！</tooltip>',
    scanTestDriveTooltip: '<tooltip>この領収書を送信して<strong>テストドライブを完了しましょう！</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip>次に<strong>経費を提出</strong>して、何が起こるか見てみましょう！</tooltip>',
        main: '<tooltip><strong>テスト用レシートをスキャン</strong>して、仕組みを見てみましょう！</tooltip>',
        manager: '<tooltip><strong>テストマネージャー</strong>を選んで試してみましょう！</tooltip>',
        tryItOut: '試してみる',
    },
    valetorLHNGBR: '<tooltip>ここから<strong>始めましょう！</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
