/*
 * Words in Spanish how a violation was dismissed, grouped by violation and then by method.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'resolvió el duplicado',
    },
    rter: {
        manual: 'marcó el recibo como pagado en efectivo',
    },
} satisfies TranslationTable['violationDismissal'];
