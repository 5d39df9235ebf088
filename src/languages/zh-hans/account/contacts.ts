/*
 * Covers adding, verifying and removing contact methods and choosing the default one, with
 * separate messages for requests that fail. Parameter types come from the satisfies clause, which
 * also rejects a missing or surplus key.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const contacts = {
    contactMethods: '联系方式',
    enterMagicCode: ({contactMethod}) => `请输入发送到${contactMethod}的验证码。验证码将在一分钟内到达。`,
    failedNewContact: '无法添加此联系方式。',
    featureRequiresValidate: '使用此功能需要先验证您的账户。',
    genericFailureMessages: {
        addContactMethod: '无法添加此联系方式。请联系Valetor寻求帮助。',
        contactMethodRequired: '联系方式是必需的',
        deleteContactMethod: '删除联系方式失败。请联系Valetor寻求帮助。',
        enteredMethodIsAlreadySubmitted: '此联系方式已存在',
        invalidContactMethod: '无效的联系方式',
        passwordRequired: '需要密码。',
        requestContactMethodValidateCode: '发送新的验证码失败。请稍等片刻再试。',
        setDefaultContactMethod: '无法设置新的默认联系方式。请联系Valetor寻求帮助。',
        validateSecondaryLogin: '验证码不正确或无效。请重试或请求新代码。',
    },
    getInTouch: '需要联系您时，我们会使用此联系方式。',
    goBackContactMethods: '返回联系方式',
    // The address goes into the text attribute of a copy-text element, so the result has to be
    // rendered as markup. The short code comes from the shared contact details and works for US
    // numbers.
    helpText: ({email}) =>
        `添加更多发送收据的方式。转发到 <copy-text text="${email}"/> 或将其发送至 ${RECEIPT_SHORT_CODE}（仅限美国号码）。`,
    newContactMethod: '新联系方式',
    pleaseVerify: '请验证此联系方式',
    removeAreYouSure: '您确定要删除此联系方式吗？此操作无法撤销。',
    removeContactMethod: '移除联系方式',
    setAsDefault: '设为默认',
    validateAccount: '验证您的账户',
    yourDefaultContactMethod: '这是您当前的默认联系方式。在删除它之前，您需要选择另一种联系方式并点击“设为默认”。',
} satisfies TranslationTable['contacts'];
