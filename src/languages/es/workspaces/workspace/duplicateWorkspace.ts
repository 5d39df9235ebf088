/*
 * Spanish texts for copying a workspace: naming it, picking which features to copy and confirming.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: 'categorías y tus reglas de auto-categorización',
    confirmDuplicate: '\n\n¿Quieres continuar?',
    // The defaults let this be called without arguments, or with either field undefined, without
    // printing "undefined"; a null field is not replaced.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `Estás a punto de crear y compartir ${newWorkspaceName} con ${totalMembers} miembros del espacio de trabajo original.`,
    delayedSubmission: 'presentación retrasada',
    error: 'Se produjo un error al duplicar tu nuevo espacio de trabajo. Inténtalo de nuevo.',
    // Suggested name for the copy, so Ventas becomes "Ventas (copia)".
    proposedName: ({name}) => `${name} (copia)`,
    reimbursementAccount: 'cuenta de reembolso',
    selectFeatures: 'Selecciona las funciones a copiar',
    title: 'Nombra tu nuevo espacio de trabajo',
    welcomeNote: 'Por favor, comience a utilizar mi nuevo espacio de trabajo.',
    whichFeatures: '¿Qué funciones deseas copiar a tu nuevo espacio de trabajo?',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
