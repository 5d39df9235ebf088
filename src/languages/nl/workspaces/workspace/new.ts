/*
 * Dutch texts for naming and creating a workspace, checked against the workspace.new part of
 * TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: 'Werkruimte bevestigen',
    getTheTallivoCardAndMore: 'Krijg de Tallivo Card en meer',
    // The {} default allows a call without arguments; a missing or 0 number adds no suffix, while
    // 2 gives "Mijn Groepswerkruimte 2".
    myGroupWorkspace: ({workspaceNumber} = {}) => `Mijn Groepswerkruimte${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'Nieuwe werkruimte',
    workspaceName: ({userName, workspaceNumber}) => `${userName}'s Werkruimte${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
