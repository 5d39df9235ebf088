/*
 * Words a Chinese form in which a teacher, or someone who knows one, gets in touch and introduces
 * a school principal. Validation errors sit in their own group, and the remaining texts are plain
 * strings except for one that needs a route.
 */
import type {TranslationTable} from '@src/languages/types';

export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: '输入电子邮件地址',
        enterPhoneEmail: '请输入有效的电子邮件或电话号码',
        enterValidEmail: '请输入有效的电子邮件地址',
        tryDifferentEmail: '请尝试使用其他电子邮件',
    },
    getInTouch: '太好了！请提供这位老师的信息，方便我们联系。',
    iAmATeacher: '我是老师',
    iKnowATeacher: '我认识一位老师',
    introSchoolPrincipal: '介绍您的校长',
    joinTallivoCause: '加入TallivoCause，共同消除世界各地的不公。当前的“Chalkwing”活动通过分担必需学习用品的费用，支持各地的教育工作者。',
    principalFirstName: '校长名字',
    principalLastName: '校长姓氏',
    principalWorkEmail: '校长工作邮箱',
    // The route becomes the link's href, so the result is HTML and has to be rendered as markup.
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `在继续之前，请确保将您的学校电子邮件设置为默认联系方式。您可以在 设置 > 个人资料 > <a href="${contactMethodsRoute}">联系方式</a> 中进行设置。`,
    schoolPrincipalVerifyExpense: 'TallivoCause为低收入家庭的学生分担必需学习用品的费用。我们会请您的校长核实您的费用。',
    updateEmail: '更新电子邮件地址',
    updateYourEmail: '更新您的电子邮件地址',
} satisfies TranslationTable['chalkwingPage'];
