/*
 * Portuguese phrases for how a violation was dismissed by hand, grouped by violation kind.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'resolveu a duplicata',
    },
    rter: {
        manual: 'marcou este recibo como pagamento em dinheiro',
    },
} satisfies TranslationTable['violationDismissal'];
