/*
 * Polish texts for choosing who approves, including a note for someone who already approves by
 * default and an error for a failed change.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: 'Nie udało się zmienić zatwierdzającego. Spróbuj ponownie lub skontaktuj się z pomocą techniczną.',
    header: 'Wyślij do zatwierdzenia tej osobie:',
    approvesByDefault: 'Zatwierdza już domyślnie',
} satisfies TranslationTable['workflowsApproverPage'];
