/*
 * Holds the Dutch texts for switching on reimbursements to employees in other countries and for
 * confirming that this has been done.
 */
import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: 'Wereldwijde terugbetalingen inschakelen',
    enabled: 'Wereldwijde terugbetalingen ingeschakeld!',
    enabledDescription: 'Met deze bankrekening kunnen nu werknemers in andere landen worden terugbetaald.',
} satisfies TranslationTable['globalReimbursements'];
