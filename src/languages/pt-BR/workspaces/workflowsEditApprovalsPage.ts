/*
 * Texts for editing or deleting an approval workflow; the prompt warns that its members fall back
 * to the default one.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt: 'Tem certeza de que deseja excluir este fluxo de aprovação? Todos os membros passarão a seguir o fluxo padrão.',
    deleteTitle: 'Excluir fluxo de aprovação',
    title: 'Editar fluxo de aprovação',
} satisfies TranslationTable['workflowsEditApprovalsPage'];
