/*
 * Holds the single Brazilian Portuguese label for choosing a transfer account.
 */
import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: 'Escolher conta',
} satisfies TranslationTable['chooseTransferAccountPage'];
