/*
 * Supplies the Polish texts for naming and confirming a new workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: 'Potwierdź przestrzeń roboczą',
    getTheTallivoCardAndMore: 'Zdobądź kartę Tallivo i więcej',
    // The empty default allows a call without arguments; workspaceNumber 2 appends " 2", while
    // undefined or 0 appends nothing.
    myGroupWorkspace: ({workspaceNumber} = {}) => `Moja przestrzeń robocza grupy${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'Nowa przestrzeń robocza',
    workspaceName: ({userName, workspaceNumber}) =>
        `Przestrzeń robocza użytkownika ${userName}${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
