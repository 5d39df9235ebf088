/*
 * Dutch errors for invalid contact details and for adding an existing member.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: 'Ongeldig e-mailadres',
    // The sample number comes from CONST, showing the country code format the sentence asks for.
    errorMessageInvalidPhone: () =>
        `Voer alstublieft een geldig telefoonnummer in zonder haakjes of streepjes. Als u zich buiten de VS bevindt, voeg dan uw landcode toe (bijv. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    userIsAlreadyMember: ({login, name}) => `${login} is al lid van ${name}`,
} satisfies TranslationTable['messages'];
