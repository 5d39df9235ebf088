/*
 * Explains, before the user confirms, that reporting virtual card fraud permanently deactivates
 * the card and issues another with a new number.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: 'Desativar cartão',
    description:
        'Se os dados do seu cartão virtual foram roubados ou comprometidos, desativaremos o cartão permanentemente e emitiremos um novo cartão virtual, com outro número.',
    reportVirtualCardFraud: 'Reportar fraude no cartão virtual',
    title: 'Reportar fraude no cartão virtual',
} satisfies TranslationTable['reportFraudPage'];
