/*
 * Supplies the French title for choosing a transfer account.
 */
import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: 'Choisir un compte',
} satisfies TranslationTable['chooseTransferAccountPage'];
