/*
 * Supplies the Japanese text for default report titles, with sample formulas and a setting that
 * stops members renaming reports.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The formulas in braces, such as {report:total}, sit in ordinary quotes and are shown literally.
 * They are syntax for the reader to copy, so only the words before them are translated.
 */
export const reports = {
    customNameDescription: () =>
        `<muted-text><a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">豊富な数式</a>を使って、経費報告書に独自の名前を付けられます。</muted-text>`,
    customNameEmailPhoneExample: 'メンバーのメールアドレスまたは電話番号: {report:submit:from}',
    customNameInputLabel: '名前',
    customNameReportIDExample: 'レポートID: {report:id}',
    customNameStartDateExample: 'レポートの開始日: {report:startdate}',
    customNameTitle: 'デフォルトのレポートタイトル',
    customNameTotalExample: '合計: {report:total}',
    customNameWorkspaceNameExample: 'ワークスペース名: {report:workspacename}',
    customReportNamesSubtitle: () =>
        `<muted-text><a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">豊富な数式</a>を使って、レポートのタイトルをカスタマイズできます。</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'メンバーによるレポート名の変更を禁止する',
    reportsCustomTitleExamples: '例:',
} satisfies TranslationTable['workspace']['reports'];
