import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: 'Confirmar Workspace',
    getTheTallivoCardAndMore: 'Obtenha o Tallivo Card e mais',
    myGroupWorkspace: ({workspaceNumber} = {}) => `Meu Espaço de Trabalho em Grupo${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'Novo workspace',
    workspaceName: ({userName, workspaceNumber}) => `Workspace de ${userName}${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
