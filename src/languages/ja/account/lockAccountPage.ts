/*
 * Supplies fixed Japanese wording for locking an account, including what stops at once, the wider
 * effect for domain administrators, and the review needed before unlocking.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: 'Tallivoアカウントをロックしてもよろしいですか？',
    compromisedDescription:
        'アカウントに不審な点がありますか？報告すると、ただちにアカウントがロックされ、Tallivoカードの新しい取引とアカウントの変更がすべて停止されます。',
    domainAdminsDescription: 'ドメイン管理者の方へ: ドメイン全体のTallivoカードの利用と管理者の操作もすべて一時停止されます。',
    lockAccount: 'アカウントをロックする',
    onceLocked: 'ロックすると、解除のリクエストとセキュリティ審査が完了するまでアカウントが制限されます',
    reportSuspiciousActivity: '不審な活動を報告',
    unlockAccount: 'アカウントをアンロック',
} satisfies TranslationTable['lockAccountPage'];
