/*
 * Holds Spanish labels for creating workspaces and builds their optionally numbered names.
 */
import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: 'Confirmar espacio de trabajo',
    getTheTallivoCardAndMore: 'Consigue la Tarjeta Tallivo y más',
    // The `= {}` default allows a call without arguments; a missing or zero number then disappears
    // together with its leading space.
    myGroupWorkspace: ({workspaceNumber} = {}) => `Mi Espacio de Trabajo en Grupo${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'Nuevo espacio de trabajo',
    workspaceName: ({userName, workspaceNumber}) => `Espacio de trabajo${workspaceNumber ? ` ${workspaceNumber}` : ''} de ${userName}`,
} satisfies TranslationTable['workspace']['new'];
