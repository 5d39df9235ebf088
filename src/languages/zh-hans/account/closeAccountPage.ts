/*
 * Warns about closing an account, has the default contact typed in as confirmation and asks for a
 * reason.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: '关闭账户',
    closeAccountPermanentlyDeleteData: '您确定要删除账户吗？所有未结费用都将被永久删除。',
    closeAccountWarning: '关闭您的账户无法撤销。',
    defaultContact: '默认联系方式：',
    enterDefaultContact: '输入您的默认联系方式',
    enterDefaultContactToConfirm: '请输入您的默认联系方式，以确认关闭账户。您的默认联系方式是：',
    enterMessageHere: '在此输入消息',
    enterYourDefaultContactMethod: '请输入您的默认联系方式以关闭您的账户。',
    // Tells a sole admin to appoint another one or delete the workspace before closing the
    // account.
    onlyAdmin: ({workspaceName}) => `您是 ${workspaceName} 的唯一管理员。请先将其他成员设为管理员，或删除该工作区，然后再关闭账户。`,
    reasonForLeavingPrompt: '很遗憾您要离开！能否告诉我们原因，帮助我们改进？',
} satisfies TranslationTable['closeAccountPage'];
