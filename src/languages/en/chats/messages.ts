/*
 * Supplies error texts for inviting people to a chat: malformed contact details and people who
 * already belong.
 */
import CONST from '@src/constants/CONST';

export const messages = {
    errorMessageInvalidEmail: 'Invalid email',
    // Builds the text on each call, so the sample number comes straight from the shared constants.
    errorMessageInvalidPhone: () =>
        `Please enter a valid phone number without brackets or dashes. If you're outside the US, please include your country code (e.g. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    userIsAlreadyMember: ({login, name}: {login: string; name: string}) => `${login} is already a member of ${name}`,
};
