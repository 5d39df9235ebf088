/*
 * Japanese prompt for choosing the account in a transfer.
 */
import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: '口座を選択',
} satisfies TranslationTable['chooseTransferAccountPage'];
