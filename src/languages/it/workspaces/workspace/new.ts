import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: 'Conferma spazio di lavoro',
    getTheTallivoCardAndMore: 'Ottieni la Tallivo Card e altro ancora',
    myGroupWorkspace: ({workspaceNumber} = {}) => `Il mio spazio di lavoro di gruppo${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'Nuovo spazio di lavoro',
    workspaceName: ({userName, workspaceNumber}) => `Spazio di lavoro di ${userName}${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
