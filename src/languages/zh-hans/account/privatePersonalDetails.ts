/*
 * Prompts for legal name, birth date, address and phone number, together with validation errors.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: '地址',
    enterAddress: '您的地址是什么？',
    enterDateOfBirth: '您的出生日期是哪天？',
    enterLegalName: '您的法定姓名是什么？',
    enterPhoneNumber: '您的电话号码是多少？',
    error: {
        dateShouldBeAfter: ({dateString}) => `日期应在${dateString}之后`,
        dateShouldBeBefore: ({dateString}) => `日期应早于${dateString}`,
        hasInvalidCharacter: '名称只能包含拉丁字符',
        // The record and zipFormat are both optional: with 12345 the sentence 可接受的格式：12345 is
        // added, without it the message ends after the first clause.
        incorrectZipFormat: ({zipFormat} = {}) => `邮政编码格式不正确${zipFormat ? `。可接受的格式：${zipFormat}` : ''}`,
        invalidPhoneNumber: () => `请确保电话号码有效（例如 ${CONST.EXAMPLE_PHONE_NUMBER}）`,
    },
    legalFirstName: '法定名字',
    legalLastName: '法定姓氏',
    legalName: '法定姓名',
    personalDetails: '个人信息',
    privateDataMessage: '这些信息用于差旅和付款，绝不会显示在您的公开资料中。',
} satisfies TranslationTable['privatePersonalDetails'];
