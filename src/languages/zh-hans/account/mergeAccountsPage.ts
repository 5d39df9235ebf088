/*
 * Guides the merging of two accounts: naming the other login, giving consent, entering a code, and
 * the result. The failure texts differ in what the user can do next, such as retrying later,
 * contacting support or merging in the opposite direction. Those with centered-text and
 * valetor-link elements have to be rendered as markup.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        accountToMergeInto: ({login}) => `输入要合并到 <strong>${login}</strong> 中的账户。`,
        notReversibleConsent: '我了解此操作不可撤销',
    },
    accountValidate: {
        confirmMerge: '您确定要合并账户吗？',
        enterMagicCode: ({login}) => `要继续，请输入发送到 <strong>${login}</strong> 的验证码。`,
        errors: {
            fallback: '出现问题。请稍后再试。',
            incorrectMagicCode: '验证码不正确或无效。请重试或请求新代码。',
        },
        // Here login is the account that loses its unsubmitted expenses, unlike in
        // accountToMergeInto, where it is the one that stays.
        lossOfUnsubmittedData: ({login}) => `合并账户是不可逆转的，将导致 <strong>${login}</strong> 失去任何未提交的支出。`,
    },
    mergeAccount: '合并账户',
    mergeFailure2FA: {
        // The address appears twice: as the cause and as the account whose 2FA has to be switched
        // off.
        description: ({email}) =>
            `<muted-text><centered-text>您无法合并账户，因为 <strong>${email}</strong> 启用了双因素身份验证 (2FA)。请禁用 <strong>${email}</strong> 的 2FA，然后重试。</centered-text></muted-text>`,
        learnMore: '详细了解如何合并账户。',
    },
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text>您无法合并 <strong>${email}</strong>，因为它已被锁定。请<valetor-link>联系Valetor</valetor-link>寻求帮助。</centered-text></muted-text>`,
    mergeFailureGenericHeading: '无法合并账户',
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text>您不能将账户合并到 <strong>${email}</strong>，因为该账户拥有发票账单关系。</centered-text></muted-text>`,
    // The domain admin has made this login the primary one, so it can't be merged away; the advice
    // is to merge the other account into it.
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text>您不能将 <strong>${email}</strong> 并入其他账户，因为您的域名管理员已将其设置为您的主登录名。请将其他账户合并到该账户中。</centered-text></muted-text>`,
    // Splitting at the @ puts the controlling domain at index 1. Without an @ there is no such
    // part, and the text gets an empty string instead of undefined.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text>您无法合并 <strong>${email}</strong>，因为它受 <strong>${email.split('@').at(1) ?? ''}</strong> 控制。请<valetor-link>联系Valetor</valetor-link>寻求帮助。</centered-text></muted-text>`,
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text>您不能将 <strong>${email}</strong> 并入其他账户。请将其他账户合并到其中。</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: '您不能将一个账户合并到其自身。',
    },
    mergeFailureTooManyAttempts: {
        description: '尝试合并账户的次数过多。请稍后再试。',
        heading: '请稍后再试',
    },
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text>您无法合并账户，因为 <strong>${email}</strong> 没有 Tallivo 账户。请将<a href="${contactMethodLink}">其添加为联系方式</a>。</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description: '您无法合并到其他账户，因为该账户尚未验证。请验证该账户后重试。',
    },
    mergePendingSAML: {
        goToTallivoClassic: '前往 Tallivo Classic',
        limitedSupport: 'New Tallivo 暂不支持合并账户。请在 Tallivo Classic 中执行此操作。',
        reachOutForHelp:
            '<muted-text><centered-text>如有任何问题，欢迎随时<valetor-link>联系Valetor</valetor-link>！</centered-text></muted-text>',
        weAreWorkingOnIt: '此功能正在开发中',
    },
    mergeSuccess: {
        accountsMerged: '账户已合并！',
        // The data moved out of from and into to; swapping them would reverse the statement.
        description: ({from, to}) =>
            `<muted-text><centered-text>您已成功将 <strong>${from}</strong> 中的所有数据合并到 <strong>${to}</strong>。今后，您可以使用该账户的任意一个登录名。</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];
