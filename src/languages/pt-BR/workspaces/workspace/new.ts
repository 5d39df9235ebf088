/*
 * Supplies the Brazilian Portuguese wording for creating a workspace, mixing fixed strings with
 * functions that build default workspace names from a user name and an optional number.
 */
import type {TranslationTable} from '@src/languages/types';

export const newWorkspace = {
    confirmWorkspace: 'Confirmar espaço de trabalho',
    getTheTallivoCardAndMore: 'Obtenha o Tallivo Card e mais',
    // The `= {}` default lets this be called with no argument. A missing or zero number drops the
    // suffix together with its leading space, so 2 gives "Meu Espaço de Trabalho em Grupo 2" and 0
    // gives the bare name.
    myGroupWorkspace: ({workspaceNumber} = {}) => `Meu Espaço de Trabalho em Grupo${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'Novo espaço de trabalho',
    // Unlike myGroupWorkspace there is no default argument, so an object must be passed. Ana with
    // number 3 gives "Espaço de trabalho de Ana 3"; without a number the name ends at "Ana".
    workspaceName: ({userName, workspaceNumber}) => `Espaço de trabalho de ${userName}${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
} satisfies TranslationTable['workspace']['new'];
