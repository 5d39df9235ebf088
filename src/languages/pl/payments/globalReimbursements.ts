/*
 * Polish texts for turning on reimbursements to employees in other countries from a bank account.
 */
import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: 'Włącz zwroty międzynarodowe',
    enabled: 'Zwroty międzynarodowe włączone!',
    enabledDescription: 'Z tego konta bankowego można teraz zwracać koszty pracownikom w innych krajach.',
} satisfies TranslationTable['globalReimbursements'];
