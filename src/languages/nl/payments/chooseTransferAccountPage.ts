/*
 * Holds the Dutch prompt for choosing an account for a transfer.
 */
import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: 'Kies een rekening',
} satisfies TranslationTable['chooseTransferAccountPage'];
