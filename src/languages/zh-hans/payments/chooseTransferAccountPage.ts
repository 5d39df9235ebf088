/*
 * Supplies the Simplified Chinese prompt for choosing a transfer account.
 */
import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: '选择账户',
} satisfies TranslationTable['chooseTransferAccountPage'];
