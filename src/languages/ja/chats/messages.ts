/*
 * Supplies the Japanese errors for inviting people by email or phone.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: '無効なメールアドレスです',
    // The example number shows the country code that numbers outside the US need.
    errorMessageInvalidPhone: () =>
        `かっこやハイフンを含まない有効な電話番号を入力してください。米国以外の場合は国番号を付けてください（例: ${CONST.EXAMPLE_PHONE_NUMBER}）。`,
    // login is the person and name the group they already belong to.
    userIsAlreadyMember: ({login, name}) => `${login}はすでに${name}のメンバーです`,
} satisfies TranslationTable['messages'];
