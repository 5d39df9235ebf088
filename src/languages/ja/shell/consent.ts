/*
 * Japanese questions that ask the user to approve an action before it continues, such as switching
 * account or paying from an account.
 */
import type {TranslationTable} from '@src/languages/types';

export const consent = {
    // Used when the other account is not named; asOther names both.
    asAnother: ({own}) => `${own} としてサインインしています。別のアカウントで続けますか？`,
    asOther: ({other, own}) => `${own} としてサインインしています。${other} として続けますか？`,
    confirm: '続ける',
    newWorkspace: ({owner, workspace}) => `${owner} が所有するワークスペース「${workspace}」を作成しますか？`,
    payFrom: ({account, owner, workspace}) => `${owner} が所有する「${workspace}」が ${account} から支払うことを許可しますか？`,
    // Concerns settling card balances, while payFrom concerns paying from the account.
    settleFrom: ({account, owner, workspace}) =>
        `${owner} が所有する「${workspace}」がカードの精算に ${account} を使うことを許可しますか？`,
    title: '続けますか？',
    useConnection: ({owner, source, workspace}) => `${owner} が所有する「${workspace}」が「${source}」の接続を使うことを許可しますか？`,
} satisfies TranslationTable['consent'];
