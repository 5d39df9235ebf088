/*
 * Provides the Spanish label for choosing an account, checked against its translation section.
 */
import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: 'Elegir cuenta',
} satisfies TranslationTable['chooseTransferAccountPage'];
