/*
 * Supplies the German texts for creating a workspace, mixing fixed strings with two functions that
 * append a number to a generated name when one is given.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `satisfies` checks the object against the table type yet keeps its own inferred type, and it
 * also gives the destructured parameters below their types.
 */
export const newWorkspace = {
    confirmWorkspace: 'Arbeitsbereich bestätigen',
    getTheTallivoCardAndMore: 'Holen Sie sich die Tallivo-Karte und mehr',
    // The `= {}` default lets callers pass no argument at all. The number is tested for
    // truthiness, so undefined or 0 adds neither digit nor space, while 2 gives "Mein
    // Gruppenarbeitsbereich 2".
    myGroupWorkspace: ({workspaceNumber} = {}) => `Mein Gruppenarbeitsbereich${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'Neuer Arbeitsbereich',
    // Unlike the group name, this has no default argument, so an object must be passed. The
    // leading space belongs to the conditional part: userName "Anna" with number 3 gives
    // "Arbeitsbereich von Anna 3", and without a number the text ends after "Anna".
    workspaceName: ({userName, workspaceNumber}) => `Arbeitsbereich von ${userName}${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
