/*
 * Asks in Italian what to do with a tracked expense and labels the possible answers, which refer
 * back to "spesa" with feminine pronouns.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Categorizzala',
    nothing: 'Niente per ora',
    question: 'Cosa vuoi fare con questa spesa?',
    share: 'Condividila con il mio commercialista',
    submit: 'Inviala a qualcuno',
} satisfies TranslationTable['actionableMentionTrackExpense'];
