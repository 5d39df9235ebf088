/*
 * Asks in Simplified Chinese who owns 25% or more of the company, then collects each owner's name,
 * birth date, address and last four SSN digits.
 */
import type {TranslationTable} from '@src/languages/types';

export const beneficialOwnerInfoStep = {
    address: '地址',
    // The space after companyName keeps it apart from the figure: ABC gives 持有ABC 25%或以上的股份.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `还有其他个人持有${companyName} 25%或以上的股份吗？`,
    byAddingThisBankAccount: '添加此银行账户即表示您确认已阅读、理解并接受',
    companyOwner: '公司所有者',
    doAnyIndividualOwn25percent: ({companyName}) => `是否有任何个人拥有${companyName}的25%或以上股份？`,
    // Addresses the user personally, whereas the question above asks about any individual.
    doYouOwn25percent: ({companyName}) => `您是否拥有${companyName}的25%或更多股份？`,
    dontWorry: '别担心，我们不会进行任何个人信用检查！',
    enterLegalFirstAndLastName: '所有者的法定姓名是什么？',
    enterTheDateOfBirthOfTheOwner: '所有者的出生日期是哪天？',
    enterTheLast4: '所有者社会安全号码的后4位是多少？',
    enterTheOwnersAddress: '所有者的地址是什么？',
    last4SSN: 'SSN后4位',
    legalFirstName: '法定名字',
    legalLastName: '法定姓氏',
    legalName: '法定姓名',
    letsDoubleCheck: '请再核对一遍，确保信息无误。',
    owners: '所有者',
    regulationRequiresUsToVerifyTheIdentity: '法规要求我们核实持有企业25%以上股份的每位个人的身份。',
} satisfies TranslationTable['beneficialOwnerInfoStep'];
