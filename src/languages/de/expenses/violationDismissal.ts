import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'den doppelten Eintrag gelöst',
    },
    rter: {
        manual: 'diesen Beleg als Barzahlung markiert',
    },
} satisfies TranslationTable['violationDismissal'];
