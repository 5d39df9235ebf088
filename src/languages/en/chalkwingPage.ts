/**
 * English text for a form that collects contact details for a teacher or school principal, with
 * errors for missing or invalid input. An object with the same name and keys is exported from the
 * chats folder with longer wording for some entries, so the import path decides which text
 * appears.
 */
export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'Enter an email',
        enterPhoneEmail: 'Enter a valid email or phone number',
        enterValidEmail: 'Enter a valid email',
        tryDifferentEmail: 'Please try a different email',
    },
    getInTouch: 'Get in touch',
    iAmATeacher: 'I am a teacher',
    iKnowATeacher: 'I know a teacher',
    introSchoolPrincipal: 'Intro to your school principal',
    joinTallivoCause: 'Join tallivo cause',
    principalFirstName: 'Principal first name',
    principalLastName: 'Principal last name',
    principalWorkEmail: 'Principal work email',
    // The route becomes the link target, and the result is HTML. The written path through Settings
    // repeats the link's destination, so update both if that page moves.
    schoolMailAsDefault: ({contactMethodsRoute}: {contactMethodsRoute: string}) =>
        `Before you move forward, please make sure to set your school email as your default contact method. You can do so in Settings > Profile > <a href="${contactMethodsRoute}">Contact methods</a>.`,
    schoolPrincipalVerifyExpense: 'School principal verify expense',
    updateEmail: 'Update email address',
    updateYourEmail: 'Update your email address',
};
