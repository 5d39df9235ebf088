/*
 * Provides the German wording for copying a workspace, from choosing features to naming and
 * confirming the copy. Two entries build their text from arguments; the rest are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: 'Kategorien und Ihre Auto-Kategorisierungsregeln',
    confirmDuplicate: '\n\nMöchten Sie fortfahren?',
    // With both levels of defaults, a call without an argument still yields a sentence, one that
    // mentions 0 members. Defaults replace undefined only, so a null name would be printed as
    // 'null'.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `Sie sind dabei, ${newWorkspaceName} zu erstellen und mit ${totalMembers} Mitgliedern aus dem ursprünglichen Arbeitsbereich zu teilen.`,
    delayedSubmission: 'verspätete Einreichung',
    error: 'Beim Duplizieren Ihres neuen Arbeitsbereichs ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
    proposedName: ({name}) => `${name} (Kopie)`,
    reimbursementAccount: 'Erstattungskonto',
    selectFeatures: 'Auswählen der zu kopierenden Features',
    title: 'Benennen Sie Ihren neuen Arbeitsbereich',
    welcomeNote: 'Bitte beginnen Sie mit der Nutzung meines neuen Arbeitsbereichs',
    whichFeatures: 'Welche Funktionen möchten Sie in Ihren neuen Arbeitsbereich kopieren?',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
