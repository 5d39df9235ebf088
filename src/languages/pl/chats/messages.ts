import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: 'Nieprawidłowy adres e-mail',
    errorMessageInvalidPhone: () =>
        `Proszę wprowadzić prawidłowy numer telefonu bez nawiasów i myślników. Jeśli jesteś poza USA, dołącz swój kod kraju (np. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    userIsAlreadyMember: ({login, name}) => `${login} już należy do ${name}`,
} satisfies TranslationTable['messages'];
