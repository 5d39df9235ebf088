/*
 * Japanese wording for the identity details needed before a wallet can send or receive money,
 * including follow-up questions and failure messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const additionalDetailsStep = {
    // The value fills both the mailto target and the visible link text, so pass a bare email
    // address without a mailto prefix.
    failedKYCMessage: ({valetorEmail}) =>
        `本人確認ができませんでした。後でもう一度お試しください。ご不明な点は<a href="mailto:${valetorEmail}">${valetorEmail}</a>までお問い合わせください。`,
    headerTitle: '追加の詳細',
    helpLink: 'この情報が必要な理由について',
    helpText: 'ウォレットで送金や受け取りを行う前に、次の情報を確認する必要があります。',
    helpTextIdologyQuestions: '本人確認を完了するため、あといくつかの質問にお答えください。',
    legalFirstNameLabel: '法的な名前',
    legalLastNameLabel: '法的な姓',
    legalMiddleNameLabel: '法的なミドルネーム',
    needSSNFull9: 'SSNを確認できません。SSNの9桁すべてを入力してください。',
    pleaseFixIt: '続行する前にこの情報を修正してください',
    selectAnswer: '続行するには回答を選択してください',
    ssnFull9Error: '有効な9桁のSSNを入力してください',
    weCouldNotVerify: '確認できませんでした',
    wrongAnswers: '回答が登録情報と一致しません。もう一度お試しください。',
} satisfies TranslationTable['additionalDetailsStep'];
