/*
 * Words a report's history in Chinese, along with its errors and the prompt about creating another
 * empty report. Role names pass through `inChinese` before being placed in a sentence, and both
 * custom field entries share one helper. Some texts are HTML, one is Markdown and a few are
 * fragments, so each has to be shown in the way its form requires.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';
import {inChinese} from '../shell/wording';

/**
 * Covers setting, changing and removing a field. With old "A" and new "B" it says 更改为 "B" and adds
 * A in brackets; with no old value it says 设置为 and drops the brackets.
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    const previously = previousValue ? `（之前为 "${previousValue}"）` : '';
    // Tested first, because an empty new value means removal whatever the old value was.
    if (!newValue) {
        return `移除了${email}的${fieldName}${previously}`;
    }
    return `将${email}的${fieldName}${previousValue ? '更改' : '设置'}为 "${newValue}"${previously}`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: '凭据无效。请检查您的连接配置。',
        },
        type: {
            addEmployee: ({email, role}) => `将${email}添加为${inChinese(role)}`,
            // Quotes both values, so it suits a field that had one before; `changeFieldEmpty`
            // handles a field that was blank.
            changeField: ({fieldName, newValue, oldValue}) => `将${fieldName}更改为 "${newValue}"（之前为 "${oldValue}"）`,
            changeFieldEmpty: ({fieldName, newValue}) => `将${fieldName}设置为 "${newValue}"`,
            exportedToCSV: '已导出为CSV',
            exportedToIntegration: {
                automatic: ({label}) => `已导出到${label}`,
                // Stops at 依据 ("according to"), so further text has to follow to complete the
                // sentence.
                automaticActionOne: ({label}) => `已导出到${label}，依据`,
                automaticActionThree: '并创建了记录：',
                automaticActionTwo: '会计设置',
                manual: ({label}) => `将此报告标记为已手动导出到${label}。`,
                nonReimbursableLink: '公司卡费用',
                pending: ({label}) => `已开始将此报告导出到${label}...`,
                reimburseableLink: '自付费用',
            },
            // The bracketed error is added only when there is one; the link to the workspace
            // settings is present either way.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `与${label}同步时出现问题${errorMessage ? `（"${errorMessage}"）` : ''}。请在<a href="${workspaceAccountingLink}">工作区设置</a>中解决。`,
            // The optional link sits inside the quotes, right after the error. An empty linkText
            // removes the whole anchor, so linkURL alone has no effect.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `无法将此报告导出到${label}（"${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}"）`,
            leftTheChat: '离开了聊天',
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} 离开了工作区`,
            managerAttachReceipt: '添加了收据',
            managerDetachReceipt: '移除了收据',
            // The currency goes directly before the amount with no space: "$" and "10" give $10.
            markedReimbursedFromIntegration: ({amount, currency}) => `已在别处支付${currency}${amount}（由会计集成记录）`,
            outdatedBankAccount: '付款人的银行账户有问题，无法处理付款',
            reimbursementACHBounce: '银行账户有问题，无法处理付款',
            reimbursementACHCancelled: '取消了付款',
            reimbursementAccountChanged: '付款人更换了银行账户，无法处理付款',
            reimbursementDelayed: '已处理付款，还需1-2个工作日到账',
            removeMember: ({email, role}) => `移除了${inChinese(role)} ${email}`,
            selectedForRandomAudit: '被随机抽中审核',
            share: ({to}) => `邀请了成员 ${to}`,
            takeControl: '已接管',
            unshare: ({to}) => `移除了成员 ${to}`,
            // Both roles are translated, with the new one first and the previous one in brackets.
            updateRole: ({currentRole, email, newRole}) => `将${email}的角色更新为${inChinese(newRole)}（之前为${inChinese(currentRole)}）`,
            // The defaults turn undefined values into empty strings, which the helper reads as "no
            // value".
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('自定义字段1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('自定义字段2', email, newValue, previousValue),
            // Uses Markdown link syntax, unlike the HTML links in the sync and export messages
            // above.
            selectedForRandomAuditMarkdown: () => `被[随机抽中](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL})审核`,
        },
    },
    connectionSettings: '连接设置',
    genericAddCommentFailureMessage: '发布评论时发生意外错误。请稍后再试。',
    genericCreateReportFailureMessage: '创建此聊天时发生意外错误。请稍后再试。',
    genericUpdateReportFieldFailureMessage: '更新字段时发生意外错误。请稍后再试。',
    genericUpdateReportNameEditFailureMessage: '重命名报告时发生意外错误。请稍后再试。',
    newReport: {
        createReport: '创建报告',
        // Ends at 请前往 ("please go to"), leaving the link label below to finish the sentence.
        emptyReportConfirmationPrompt: ({workspaceName}) => `您确定要在${workspaceName}中再创建一份报告吗？要查看空报告，请前往`,
        emptyReportConfirmationPromptLink: '报告',
        emptyReportConfirmationTitle: '您已有一份空报告',
        genericWorkspaceName: '此工作区',
    },
} satisfies TranslationTable['report'];
