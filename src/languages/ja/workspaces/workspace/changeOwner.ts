/*
 * Japanese texts for moving a workspace to a new owner.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const changeOwner = {
    changeOwnerPageTitle: 'オーナーを移行',
    errorDescription:
        '<muted-text><centered-text>このワークスペースのオーナーの移行中に問題が発生しました。もう一度試すか、<valetor-link>Valetor までお問い合わせ</valetor-link>ください。</centered-text></muted-text>',
    errorTitle: 'おっと！お待ちください...',
    hasFailedSettlementsButtonText: '了解',
    // `email` is the account with overdue card settlements, and that person is the one to contact
    // support; the takeover can go ahead only afterwards.
    hasFailedSettlementsText: ({email}) =>
        `${email}にTallivoカードの決済の延滞があるため、請求を引き継げません。${CONST.EMAIL.VALETOR}に連絡して解決するよう依頼してください。解決後に、このワークスペースの請求を引き継げます。`,
    hasFailedSettlementsTitle: 'オーナーを移行できません',
    // Arguments are matched by name, so the sentence can put the current owner first.
    prompt: ({workspaceName, owner}) => `${owner}から${workspaceName}を引き継ぎます。現在のオーナーは管理者として残ります。`,
    successDescription: 'あなたがこのワークスペースのオーナーになりました。',
    successTitle: '完了しました！',
} satisfies TranslationTable['workspace']['changeOwner'];
