/*
 * Labels the personal details steps in Simplified Chinese. The legal name, birth date, address and
 * SSN questions each exist under two keys with identical text, such as enterYourAddress and
 * whatsYourAddress, so rewording one means checking the other.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalInfoStep = {
    address: '地址',
    byAddingThisBankAccount: '添加此银行账户即表示您确认已阅读、理解并接受',
    dontWorry: '别担心，我们不会进行任何个人信用检查！',
    enterTheLast4: '您的社会安全号码后四位是多少？',
    enterYourAddress: '您的地址是什么？',
    enterYourDateOfBirth: '您的出生日期是哪天？',
    enterYourLegalFirstAndLast: '您的法定姓名是什么？',
    last4SSN: 'SSN后4位',
    legalFirstName: '法定名字',
    legalLastName: '法定姓氏',
    legalName: '法定姓名',
    letsDoubleCheck: '请再核对一遍，确保信息无误。',
    noPersonalChecks: '别担心，这里不会进行个人信用检查！',
    personalInfo: '个人信息',
    weNeedThisToVerify: '我们需要此信息来验证您的钱包。',
    whatsYourAddress: '您的地址是什么？',
    whatsYourDOB: '您的出生日期是哪天？',
    whatsYourLegalName: '您的法定姓名是什么？',
    whatsYourPhoneNumber: '您的电话号码是多少？',
    whatsYourSSN: '您的社会安全号码后四位是多少？',
} satisfies TranslationTable['personalInfoStep'];
