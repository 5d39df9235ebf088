/*
 * Words in Spanish the question of what to do with a tracked expense, with its possible answers:
 * categorize, share, submit or nothing.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Categorizarlo',
    nothing: 'Nada por ahora',
    question: '¿Qué quieres hacer con este gasto?',
    share: 'Compartirlo con mi contador',
    submit: 'Pedirle a alguien que lo pague',
} satisfies TranslationTable['actionableMentionTrackExpense'];
