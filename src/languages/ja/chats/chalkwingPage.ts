/*
 * Supplies the Japanese texts for a campaign that shares the cost of school supplies. The user
 * says they are a teacher or know one, then gives contact details or introduces a principal, who
 * is asked to confirm the expenses.
 */
import type {TranslationTable} from '@src/languages/types';

export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'メールアドレスを入力してください',
        enterPhoneEmail: '有効なメールアドレスまたは電話番号を入力してください',
        enterValidEmail: '有効なメールアドレスを入力してください',
        tryDifferentEmail: '別のメールアドレスをお試しください',
    },
    getInTouch: 'ありがとうございます！こちらからご連絡できるよう、その方の情報を教えてください。',
    iAmATeacher: '私は教師です',
    iKnowATeacher: '知り合いに教師がいます',
    introSchoolPrincipal: '校長を紹介する',
    joinTallivoCause:
        'TallivoCauseと一緒に、世界の不公正をなくしましょう。現在の「Chalkwing」キャンペーンでは、必要な学用品の費用を分担することで、各地の教育者を支援しています。',
    principalFirstName: '校長の名',
    principalLastName: '校長の姓',
    principalWorkEmail: '校長の勤務用メール',
    // Blocks progress until a school address is the default contact method; the route becomes the
    // link on the last step of the settings path.
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `先に進む前に、学校のメールアドレスをデフォルトの連絡方法に設定してください。設定 > プロフィール > <a href="${contactMethodsRoute}">連絡方法</a>から設定できます。`,
    schoolPrincipalVerifyExpense:
        'TallivoCauseは、低所得世帯の生徒に必要な学用品の費用を分担します。経費の確認は校長にお願いすることになります。',
    updateEmail: 'メールアドレスを更新',
    updateYourEmail: 'メールアドレスを更新してください',
} satisfies TranslationTable['chalkwingPage'];
