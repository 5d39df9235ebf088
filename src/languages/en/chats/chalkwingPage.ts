/**
 * English text for a campaign that shares the cost of school supplies, covering teacher referrals,
 * an introduction to the principal and email checks. It has the same keys as the object of this
 * name one folder up, but getInTouch, joinTallivoCause and schoolPrincipalVerifyExpense hold full
 * sentences here. A key added to one is not added to the other, so check which one a screen
 * imports.
 */
export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'Enter an email',
        enterPhoneEmail: 'Enter a valid email or phone number',
        enterValidEmail: 'Enter a valid email',
        tryDifferentEmail: 'Please try a different email',
    },
    getInTouch: 'Excellent! Please share their information so we can get in touch with them.',
    iAmATeacher: 'I am a teacher',
    iKnowATeacher: 'I know a teacher',
    introSchoolPrincipal: 'Intro to your school principal',
    joinTallivoCause:
        'Join TallivoCause in eliminating injustice around the world. The current "Chalkwing" campaign supports educators everywhere by splitting the costs of essential school supplies.',
    principalFirstName: 'Principal first name',
    principalLastName: 'Principal last name',
    principalWorkEmail: 'Principal work email',
    // Returns HTML with the route as the link target, so it needs a markup renderer.
    schoolMailAsDefault: ({contactMethodsRoute}: {contactMethodsRoute: string}) =>
        `Before you move forward, please make sure to set your school email as your default contact method. You can do so in Settings > Profile > <a href="${contactMethodsRoute}">Contact methods</a>.`,
    schoolPrincipalVerifyExpense:
        'TallivoCause shares the cost of essential school supplies for students from low-income households. Your principal will be asked to verify your expenses.',
    updateEmail: 'Update email address',
    updateYourEmail: 'Update your email address',
};
