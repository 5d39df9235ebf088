/*
 * Asks for extra identity details in Simplified Chinese before the wallet can be used, including
 * follow-up questions and the full nine-digit SSN when verification fails.
 */
import type {TranslationTable} from '@src/languages/types';

export const additionalDetailsStep = {
    // Inserts valetorEmail twice, as the mailto target and as the visible link text.
    failedKYCMessage: ({valetorEmail}) =>
        `我们无法验证您的身份。请稍后再试；如有疑问，请联系 <a href="mailto:${valetorEmail}">${valetorEmail}</a>。`,
    headerTitle: '补充信息',
    helpLink: '了解我们为何需要这些信息。',
    helpText: '在您使用钱包收付款之前，我们需要确认以下信息。',
    helpTextIdologyQuestions: '只需再回答几个问题，即可完成身份验证。',
    legalFirstNameLabel: '法定名字',
    legalLastNameLabel: '法定姓氏',
    legalMiddleNameLabel: '法定中间名',
    needSSNFull9: '我们无法验证您的SSN。请输入您SSN的完整九位数字。',
    pleaseFixIt: '请在继续之前修正此信息',
    selectAnswer: '请选择一个答案以继续',
    ssnFull9Error: '请输入有效的九位数社会安全号码',
    weCouldNotVerify: '我们无法验证',
    wrongAnswers: '这些答案与您的信息不符。请重试。',
} satisfies TranslationTable['additionalDetailsStep'];
