/*
 * Italian heading for choosing the account used in a transfer.
 */
import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: 'Scegli il conto',
} satisfies TranslationTable['chooseTransferAccountPage'];
