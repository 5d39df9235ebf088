/*
 * Japanese texts for editing an approval workflow, with a warning that deletion returns members to
 * the default one.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt: 'この承認ワークフローを削除してもよろしいですか？以後、すべてのメンバーにデフォルトのワークフローが適用されます。',
    deleteTitle: '承認ワークフローを削除',
    title: '承認ワークフローを編集',
} satisfies TranslationTable['workflowsEditApprovalsPage'];
