/*
 * Labels the quick actions in Japanese, including the notice shown when the earlier destination is
 * no longer accessible.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: 'タスクを割り当てる',
    createReport: 'レポートを作成',
    header: 'クイックアクション',
    noLongerHaveReportAccess: '以前のクイックアクションの宛先にはアクセスできなくなりました。以下から新しい宛先を選択してください。',
    // Works without an argument; a missing or empty name falls back to 誰か, giving 誰かに支払う.
    paySomeone: ({name} = {}) => `${name || '誰か'}に支払う`,
    perDiem: '日当を作成',
    recordDistance: '距離を追跡する',
    requestMoney: '経費を作成',
    scanReceipt: '領収書をスキャン',
    splitBill: '経費を分割',
    splitDistance: '距離を分割',
    splitScan: 'レシートを分割',
    updateDestination: '宛先を更新',
} satisfies TranslationTable['quickAction'];
