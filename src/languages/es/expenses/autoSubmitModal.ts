/*
 * Words the Spanish notice shown after expenses are submitted automatically. The description ends
 * in a colon and leads into the submitted and pending parts, each with its own title and
 * explanation.
 */
import type {TranslationTable} from '@src/languages/types';

export const autoSubmitModal = {
    description: 'Se han solucionado todas las advertencias e infracciones, así que:',
    pendingExpensesDescription: 'Los gastos de tarjeta pendientes se han movido a otro informe hasta que se contabilicen.',
    pendingExpensesTitle: 'Los gastos pendientes se han movido',
    submittedExpensesDescription: 'Estos gastos se han enviado a tu aprobador, pero puedes editarlos hasta que se aprueben.',
    submittedExpensesTitle: 'Estos gastos se han enviado',
    title: '¡Todo claro y enviado!',
} satisfies TranslationTable['autoSubmitModal'];
