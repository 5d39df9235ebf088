/*
 * Dutch texts for choosing the authorised payer and payment account, plus the error for a failed
 * change.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: 'Beheerders',
    genericErrorMessage: 'De geautoriseerde betaler kon niet worden gewijzigd. Probeer het alstublieft opnieuw.',
    payer: 'Betaler',
    paymentAccount: 'Betaalrekening',
    title: 'Geautoriseerde betaler',
} satisfies TranslationTable['workflowsPayerPage'];
