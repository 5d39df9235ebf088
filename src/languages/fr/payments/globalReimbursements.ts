/*
 * Supplies the French wording for turning on international reimbursements for a bank account and
 * for confirming that they are active.
 */
import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: 'Activer les remboursements internationaux',
    enabled: 'Remboursements internationaux activés !',
    enabledDescription: "Ce compte bancaire peut désormais rembourser des employés dans d'autres pays.",
} satisfies TranslationTable['globalReimbursements'];
