/*
 * Texts for letting other members act in one's account: choosing an access level, confirming with
 * a code, switching accounts and being refused an action. The role names and descriptions sit in
 * two lookup tables keyed by the same role values, which role and roleDescription read.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * A role needs an entry in both tables, otherwise its name or description is shown blank.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: '完全访问', submitter: '受限访问'};

const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: '允许其他成员代表您在您的账户中执行所有操作。包括聊天、提交、审批、付款、设置更新等。',
    submitter: '允许其他成员代表您在您的账户中执行大多数操作。不包括审批、付款、拒绝和搁置。',
};

export const delegate = {
    accessLevel: '访问级别',
    accessLevelDescription: '请在下方选择访问级别。两种级别都允许Sidekar查看所有对话和费用。',
    addSidekar: '添加Sidekar',
    changeAccessLevel: '更改访问级别',
    changesSetAside: ({email}) => `${email}账户中的部分更改尚未发送，将在您切换回该账户时发送。`,
    confirmSidekar: '请在下方确认您的Sidekar。',
    enterMagicCode: ({contactMethod}) => `请输入发送到${contactMethod}的验证码以添加Sidekar。验证码应在一两分钟内到达。`,
    enterMagicCodeUpdate: ({contactMethod}) => `请输入发送到${contactMethod}的验证码以更新您的Sidekar。`,
    genericError: '哎呀，出了点问题。请再试一次。',
    makeSureItIsYou: '请验证您的身份',
    membersCanAccessYourAccount: '以下成员可以访问您的账户：',
    noAccessMessage: '作为Sidekar，你无权访问此页面。抱歉！\n',
    notAllowed: '慢着...',
    notAllowedMessage: ({accountOwnerEmail}) =>
        `作为 ${accountOwnerEmail} 的<a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">Sidekar</a>，您无权执行此操作。对不起！`,
    onBehalfOfMessage: ({delegator}) => `代表${delegator}`,
    removeSidekar: '移除Sidekar',
    removeSidekarConfirmation: '您确定要移除此Sidekar吗？',
    // Called without a record, without a role or with one that ROLE_NAMES lacks, this gives an
    // empty string; submitter gives 受限访问.
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Sidekar访问权限',
    sidekarDelegatedAccess: 'Sidekar：委托访问权限',
    sidekarDelegatedAccessDescription: '允许其他成员访问您的账户。',
    switchAccount: '切换账户：',
    youCanAccessTheseAccounts: '您可以通过账户切换器访问以下账户：',
} satisfies TranslationTable['delegate'];
