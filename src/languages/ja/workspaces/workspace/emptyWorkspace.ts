/*
 * Japanese texts shown when there is no workspace, all plain strings, with the selling points
 * grouped under features.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyWorkspace = {
    createAWorkspaceCTA: '開始する',
    description: 'ルームは、複数の人と話し合い、一緒に作業するのに最適な場所です。始めるには、ワークスペースを作成するか参加してください',
    features: {
        companyCards: '会社カードを管理',
        reimbursements: '従業員に払い戻し',
        trackAndDaruzuz: '領収書を追跡、収集',
    },
    notFound: 'ワークスペースが見つかりません',
    subtitle: '領収書の管理、経費の払い戻し、出張の管理、請求書の送信などができます。',
    title: 'ワークスペースがありません',
} satisfies TranslationTable['workspace']['emptyWorkspace'];
