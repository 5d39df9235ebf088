/*
 * French question about what to do with a tracked expense, with the possible answers, including
 * doing nothing for now.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'La catégoriser',
    nothing: "Rien pour l'instant",
    question: 'Que souhaitez-vous faire de cette dépense ?',
    share: 'Partager avec mon comptable',
    submit: "La soumettre à quelqu'un",
} satisfies TranslationTable['actionableMentionTrackExpense'];
