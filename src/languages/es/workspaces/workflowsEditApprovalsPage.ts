/*
 * Spanish texts for editing or deleting an approval workflow; the delete prompt warns that members
 * fall back to the default one.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt:
        '¿Estás seguro de que quieres eliminar este flujo de aprobación? Todos sus miembros pasarán a seguir el flujo predeterminado.',
    deleteTitle: 'Eliminar flujo de trabajo de aprobación',
    title: 'Editar flujo de aprobación',
} satisfies TranslationTable['workflowsEditApprovalsPage'];
