import CONST from '@src/constants/CONST';

/** The icon of the create button in running text. It lies in a private range, which is otherwise cleaned away. */
export const CREATE_ICON = CONST.CUSTOM_EMOJIS.GLOBAL_CREATE;

/** Whether a text shows nothing. */
export function isEmptyString(text: string): boolean {
    return (
        !text.includes(CREATE_ICON) &&
        text.replace(CONST.REGEX.INVISIBLE_CHARACTERS_GROUPS, '').replace(CONST.REGEX.OTHER_INVISIBLE_CHARACTERS, '') === ''
    );
}
