import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: "Confirmer l'espace de travail",
    getTheTallivoCardAndMore: 'Obtenez la carte Tallivo, et plus encore',
    myGroupWorkspace: ({workspaceNumber} = {}) => `Mon espace de travail de groupe${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'Nouvel espace de travail',
    workspaceName: ({userName, workspaceNumber}) => `Espace de travail de ${userName}${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
