/*
 * Gives the Italian texts for copying a workspace, from naming it and picking features to the
 * final confirmation.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: 'Categorie e regole di categorizzazione automatica',
    confirmDuplicate: '\n\nVuoi continuare?',
    // The defaults let this be called with no argument at all; the name is then blank and the
    // count 0. They replace undefined but not null.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `Stai per creare e condividere ${newWorkspaceName} con ${totalMembers} membri dello spazio di lavoro originale.`,
    delayedSubmission: 'Invio ritardato',
    error: 'Si è verificato un errore durante la duplicazione dello spazio di lavoro. Riprova.',
    // "Vendite" becomes "Vendite (copia)".
    proposedName: ({name}) => `${name} (copia)`,
    reimbursementAccount: 'Conto di rimborso',
    selectFeatures: 'Seleziona le funzionalità da copiare',
    title: 'Dai un nome al nuovo spazio di lavoro',
    welcomeNote: 'Inizia a utilizzare il mio nuovo spazio di lavoro',
    whichFeatures: 'Quali funzionalità vuoi copiare nel nuovo spazio di lavoro?',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
