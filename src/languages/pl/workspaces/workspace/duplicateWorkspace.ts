/*
 * Holds the Polish texts for copying a workspace: naming the copy, choosing which features to
 * carry over and confirming the result. The confirmDuplicate text starts with two newlines, so it
 * is made to follow another paragraph.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: 'kategorie i zasady automatycznej kategoryzacji',
    confirmDuplicate: '\n\nCzy chcesz kontynuować?',
    // Both the fields and the whole argument have defaults, so a call without arguments still
    // returns a sentence, with 0 as the member count. The defaults replace undefined only; null
    // would be printed as a word. The count stands in brackets, so no noun has to agree with it.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `Zamierzasz utworzyć przestrzeń ${newWorkspaceName} i udostępnić ją członkom oryginalnej przestrzeni roboczej (${totalMembers}).`,
    delayedSubmission: 'opóźnione przesłanie',
    error: 'Wystąpił błąd podczas duplikowania przestrzeni roboczej. Spróbuj ponownie.',
    // Appends the suffix without looking at the name: "Biuro" becomes "Biuro (kopia)", and copying
    // that gives "Biuro (kopia) (kopia)".
    proposedName: ({name}) => `${name} (kopia)`,
    reimbursementAccount: 'konto zwrotu',
    selectFeatures: 'Wybierz funkcje do skopiowania',
    title: 'Nazwij nową przestrzeń roboczą',
    welcomeNote: 'Proszę rozpocząć korzystanie z mojej nowej przestrzeni roboczej',
    whichFeatures: 'Które funkcje chcesz skopiować do nowej przestrzeni roboczej?',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
