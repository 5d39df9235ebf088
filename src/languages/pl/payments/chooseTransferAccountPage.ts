/*
 * Polish text for the heading used when picking a transfer account.
 */
import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: 'Wybierz konto',
} satisfies TranslationTable['chooseTransferAccountPage'];
