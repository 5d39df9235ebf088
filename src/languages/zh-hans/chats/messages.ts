/*
 * Chinese errors for invalid contact details and for inviting someone who already belongs.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: '无效的电子邮件',
    // Being a function, it reads the example number from CONST when called, not at module load.
    errorMessageInvalidPhone: () =>
        `请输入一个有效的电话号码，不要使用括号或破折号。如果您在美国以外，请包括您的国家代码（例如 ${CONST.EXAMPLE_PHONE_NUMBER}）。`,
    userIsAlreadyMember: ({login, name}) => `${login} 已经是 ${name} 的成员`,
} satisfies TranslationTable['messages'];
