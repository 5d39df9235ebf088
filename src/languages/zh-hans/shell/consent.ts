/*
 * Chinese confirmation questions shown before continuing under an account or letting a workspace
 * use a payment account or connection.
 */
import type {TranslationTable} from '@src/languages/types';

export const consent = {
    asAnother: ({own}) => `您已登录为 ${own}。要使用其他账户继续吗？`,
    // Parameters are matched by name, so own can come first in the sentence although other is
    // listed first.
    asOther: ({other, own}) => `您已登录为 ${own}。要以 ${other} 的身份继续吗？`,
    confirm: '继续',
    newWorkspace: ({owner, workspace}) => `要创建归 ${owner} 所有的工作区“${workspace}”吗？`,
    payFrom: ({account, owner, workspace}) => `要允许归 ${owner} 所有的“${workspace}”从 ${account} 付款吗？`,
    settleFrom: ({account, owner, workspace}) => `要允许归 ${owner} 所有的“${workspace}”用 ${account} 结算其卡片吗？`,
    title: '要继续吗？',
    useConnection: ({owner, source, workspace}) => `要允许归 ${owner} 所有的“${workspace}”使用“${source}”的连接吗？`,
} satisfies TranslationTable['consent'];
