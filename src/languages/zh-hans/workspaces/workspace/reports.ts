/*
 * Simplified Chinese texts for the default report title and its naming formulas. Placeholders such
 * as {report:id} sit in ordinary quotes, so they reach the reader literally; only the two
 * functions insert a value, the help address.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const reports = {
    customNameDescription: () =>
        `<muted-text>使用我们的<a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">丰富公式</a>，为费用报告选择自定义名称。</muted-text>`,
    customNameEmailPhoneExample: '成员的电子邮件或电话：{report:submit:from}',
    customNameInputLabel: '名称',
    customNameReportIDExample: '报告 ID: {report:id}',
    customNameStartDateExample: '报告开始日期：{report:startdate}',
    customNameTitle: '默认报告标题',
    customNameTotalExample: '总计：{report:total}。',
    customNameWorkspaceNameExample: '工作区名称：{report:workspacename}',
    // Returns markup, so whatever shows it must render the tags rather than print them.
    customReportNamesSubtitle: () =>
        `<muted-text>使用我们<a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">丰富的公式</a>自定义报告标题。</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: '禁止成员更改自定义报告名称',
    reportsCustomTitleExamples: '示例：',
} satisfies TranslationTable['workspace']['reports'];
