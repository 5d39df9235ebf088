/*
 * Dutch texts for a campaign that shares the cost of school supplies. A user enters as a teacher
 * or as someone who knows one; the remaining texts collect contact details, introduce the school
 * principal and report invalid input. The principal matters because that person is asked to verify
 * the expenses.
 */
import type {TranslationTable} from '@src/languages/types';

export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'Voer een e-mailadres in',
        enterPhoneEmail: 'Voer een geldig e-mailadres of telefoonnummer in',
        enterValidEmail: 'Voer een geldig e-mailadres in',
        tryDifferentEmail: 'Probeer alstublieft een ander e-mailadres',
    },
    getInTouch: 'Uitstekend! Deel alstublieft de contactgegevens, zodat we contact kunnen opnemen.',
    iAmATeacher: 'Ik ben leraar',
    iKnowATeacher: 'Ik ken een leraar',
    introSchoolPrincipal: 'Stel ons voor aan je directeur',
    joinTallivoCause:
        'Help TallivoCause onrecht in de wereld te bestrijden. De huidige campagne "Chalkwing" steunt leraren overal door de kosten van onmisbare schoolspullen te delen.',
    principalFirstName: 'Voornaam van de directeur',
    principalLastName: 'Achternaam van de directeur',
    principalWorkEmail: 'Werk-e-mail van de directeur',
    // Spells out the settings path in words and links just its last step, so the path must match
    // the Dutch menu names.
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `Stel eerst het e-mailadres van je school in als je standaard contactmethode. Dat kan via Instellingen > Profiel > <a href="${contactMethodsRoute}">Contactmethoden</a>.`,
    schoolPrincipalVerifyExpense:
        'TallivoCause betaalt mee aan onmisbare schoolspullen voor leerlingen uit gezinnen met een laag inkomen. Uw directeur wordt gevraagd uw uitgaven te verifiëren.',
    updateEmail: 'E-mailadres bijwerken',
    updateYourEmail: 'Werk uw e-mailadres bij',
} satisfies TranslationTable['chalkwingPage'];
