/*
 * Holds the Dutch texts for copying a workspace: naming it, choosing what to copy and confirming.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: 'categorieën en je regels voor automatische categorisatie',
    confirmDuplicate: '\n\nWil je doorgaan?',
    // The defaults cover a call without an argument as well as single missing fields, but a null
    // field is printed as "null". A totalMembers of 3 gives "te delen met 3 leden".
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `Je staat op het punt om ${newWorkspaceName} te maken en te delen met ${totalMembers} leden uit de oorspronkelijke werkruimte.`,
    delayedSubmission: 'vertraagde indiening',
    error: 'Er is een fout opgetreden bij het dupliceren van uw werkruimte. Probeer het opnieuw.',
    proposedName: ({name}) => `${name} (kopie)`,
    reimbursementAccount: 'vergoedingsrekening',
    selectFeatures: 'Selecteer de te kopiëren functies',
    title: 'Geef je nieuwe werkruimte een naam',
    welcomeNote: 'Gebruik voortaan mijn nieuwe werkruimte',
    whichFeatures: 'Welke functies wil je naar je nieuwe werkruimte kopiëren?',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
