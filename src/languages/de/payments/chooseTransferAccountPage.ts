import type {TranslationTable} from '@src/languages/types';

export const chooseTransferAccountPage = {
    chooseAccount: 'Konto auswählen',
} satisfies TranslationTable['chooseTransferAccountPage'];
