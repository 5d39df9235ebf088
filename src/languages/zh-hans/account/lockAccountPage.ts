/*
 * Asks for confirmation before an account is locked and spells out the effects, which for domain
 * admins reach the whole domain.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: '您确定要锁定您的Tallivo账户吗？',
    compromisedDescription: '发现您的账户有异常？报告后将立即锁定账户，阻止新的Tallivo卡交易，并防止任何账户更改。',
    domainAdminsDescription: '域名管理员请注意：这还会暂停您域名下的所有Tallivo卡活动和管理员操作。',
    lockAccount: '锁定账户',
    onceLocked: '锁定后，您的账户将受到限制，直到您申请解锁并通过安全审核',
    reportSuspiciousActivity: '报告可疑活动',
    unlockAccount: '解锁账户',
} satisfies TranslationTable['lockAccountPage'];
