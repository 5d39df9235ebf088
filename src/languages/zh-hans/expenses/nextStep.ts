/*
 * Tells the reader in Chinese what a report is waiting for and who must act. Most messages prepare
 * one sentence for the current user, one for another named user and one for an unspecified admin,
 * and a shared helper returns the one matching actorType. Messages with an expected time also
 * adapt their wording to the kind of eta.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Returns the text whose parameter name equals actorType: "otherUser" gives the second sentence.
 * An unknown type yields an empty string, not an error.
 */
function byActor(actorType: string, currentUser: string, otherUser: string, unspecifiedAdmin: string) {
    // Shorthand properties make the parameter names the lookup keys, so renaming a parameter would
    // stop its actor type from matching.
    const texts: Partial<Record<string, string>> = {currentUser, otherUser, unspecifiedAdmin};
    return texts[actorType] ?? '';
}

export const nextStep = {
    eta: {
        endOfTrip: '在您行程结束时',
        endOfWeek: '在星期日',
        lastBusinessDayOfMonth: '在每月的最后一个工作日',
        lastDayOfMonth: '在每月的最后一天',
        semiMonthly: '在每月的1日和16日',
        shortly: '很快',
        today: '在今天晚些时候',
    },
    message: {
        noFurtherAction: '无需进一步操作！',
        waitingForAutomaticSubmit: ({actor = '', actorType, eta = '', etaType}) => {
            // A dateTime eta needs the preposition 于, while other etas are inserted as they are:
            // 在今天晚些时候 gives 费用将在今天晚些时候自动提交。 An empty eta leaves just 费用将自动提交。
            const submission = `费用将${eta && etaType === 'dateTime' ? `于${eta}` : eta}自动提交。`;
            // The shared clause is built once above, so the three variants differ only in whose
            // expenses they mention.
            return byActor(
                actorType,
                `<strong>您的</strong>${submission}`,
                `<strong>${actor}</strong>的${submission}`,
                `管理员的${submission}`,
            );
        },
        // Does not depend on an actor. Without an eta, or without arguments at all, it says
        // payment is pending; a dateTime eta is worded as a deadline with 之前.
        waitingForPayment: ({eta, etaType} = {}) =>
            eta ? `付款预计${etaType === 'dateTime' ? `在${eta}之前` : eta}完成。` : '正在等待付款完成。',
        // All three sentences are built before the helper picks one, so actor defaults to an empty
        // string to keep "undefined" out of the unused variant.
        waitingForPolicyBankAccount: ({actor = '', actorType}) =>
            byActor(
                actorType,
                '正在等待<strong>您</strong>完成企业银行账户的设置。',
                `正在等待<strong>${actor}</strong>完成公司银行账户的设置。`,
                '等待管理员完成公司银行账户的设置。',
            ),
        waitingForSubmitterAccount: ({actor = '', actorType}) =>
            byActor(
                actorType,
                '正在等待<strong>你</strong>添加银行账户。',
                `正在等待<strong>${actor}</strong>添加银行账户。`,
                '等待管理员添加银行账户。',
            ),
        waitingToAddTransactions: ({actor = '', actorType}) =>
            byActor(
                actorType,
                '正在等待<strong>你</strong>添加费用。',
                `等待 <strong>${actor}</strong> 添加费用。`,
                '等待管理员添加费用。',
            ),
        waitingToApprove: ({actor = '', actorType}) =>
            byActor(
                actorType,
                '等待<strong>您</strong>批准报销。',
                `正在等待<strong>${actor}</strong>批准费用。`,
                '正在等待管理员批准费用。',
            ),
        waitingToFixIssues: ({actor = '', actorType}) =>
            byActor(
                actorType,
                '正在等待<strong>你</strong>修复问题。',
                `正在等待<strong>${actor}</strong>修复问题。`,
                '正在等待管理员修复问题。',
            ),
        waitingToPay: ({actor = '', actorType}) =>
            byActor(actorType, '等待<strong>你</strong>支付费用。', `等待<strong>${actor}</strong>支付费用。`, '正在等待管理员支付费用。'),
        waitingToSubmit: ({actor = '', actorType}) =>
            byActor(
                actorType,
                '正在等待<strong>你</strong>提交费用。',
                `正在等待<strong>${actor}</strong>提交费用。`,
                '正在等待管理员提交费用。',
            ),
    },
    selfApproval:
        '您似乎正在提交给<next-step-email>您自己</next-step-email>。您的工作区<next-step-email>禁止</next-step-email>批准自己的报告。请将此报告提交给其他人，或联系管理员更改您的提交对象。',
    strictRules: '等待您解决问题。管理员已限制提交存在违规的费用。',
} satisfies TranslationTable['nextStep'];
