/*
 * Chinese notes on how a violation was settled by hand.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: '解决了重复问题',
    },
    rter: {
        manual: '将此收据标记为现金',
    },
} satisfies TranslationTable['violationDismissal'];
