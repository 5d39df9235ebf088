import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: 'Konto zablokowane',
    chatToValetorToUnlock: 'Porozmawiaj z Valetor, aby wyjaśnić kwestie bezpieczeństwa i odblokować konto.',
    chatWithValetor: 'Czat z Valetor',
    yourAccountIsLocked: 'Twoje konto jest zablokowane',
} satisfies TranslationTable['unlockAccountPage'];
