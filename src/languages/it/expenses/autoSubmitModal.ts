/*
 * Supplies the Italian texts that explain what happened to expenses after an automatic submission.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The description ends in "quindi:", so the submitted or pending texts have to follow it to
 * complete the sentence.
 */
export const autoSubmitModal = {
    description: 'Tutti gli avvisi e le violazioni sono stati risolti, quindi:',
    pendingExpensesDescription: 'Le spese con carta in attesa sono state spostate in un report separato finché non vengono contabilizzate.',
    pendingExpensesTitle: 'Le spese in attesa sono state spostate',
    submittedExpensesDescription: 'Queste spese sono state inviate al tuo approvatore, ma puoi modificarle finché non vengono approvate.',
    submittedExpensesTitle: 'Queste spese sono state inviate',
    title: 'Tutto in regola e inviato!',
} satisfies TranslationTable['autoSubmitModal'];
