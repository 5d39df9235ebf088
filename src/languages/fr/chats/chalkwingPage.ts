/*
 * Contains the French texts of a page where teachers, or people who know one, can join a campaign
 * that shares the cost of school supplies. The path goes through contact details for a teacher or
 * a school principal, with error texts for missing or unusable e-mail addresses. Expenses are
 * later verified by the principal, as one of the texts tells the user.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * getInTouch speaks of "ses coordonnées", the details of a third person, so it suits someone
 * introducing a teacher and not a teacher signing up.
 */
export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'Entrez un e-mail',
        enterPhoneEmail: 'Entrez un e-mail ou un numéro de téléphone valide',
        enterValidEmail: 'Entrez une adresse e-mail valide',
        tryDifferentEmail: 'Veuillez essayer un autre e-mail',
    },
    getInTouch: 'Excellent ! Indiquez-nous ses coordonnées pour que nous puissions prendre contact.',
    iAmATeacher: 'Je suis enseignant(e)',
    iKnowATeacher: 'Je connais un(e) enseignant(e)',
    introSchoolPrincipal: "Présentez-nous votre chef d'établissement",
    joinTallivoCause:
        "Rejoignez TallivoCause pour lutter contre l'injustice dans le monde. La campagne « Chalkwing » en cours soutient les enseignants, où qu'ils soient, en partageant le coût des fournitures scolaires essentielles.",
    principalFirstName: "Prénom du chef d'établissement",
    principalLastName: "Nom du chef d'établissement",
    principalWorkEmail: "E-mail professionnel du chef d'établissement",
    // Returns markup with a link on "Méthodes de contact"; the caller supplies the route used as
    // its href.
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `Avant de continuer, veuillez vous assurer de définir votre e-mail scolaire comme méthode de contact par défaut. Vous pouvez le faire dans Paramètres > Profil > <a href="${contactMethodsRoute}">Méthodes de contact</a>.`,
    schoolPrincipalVerifyExpense:
        "TallivoCause partage le coût des fournitures scolaires essentielles des élèves de familles modestes. Votre chef d'établissement sera invité à vérifier vos dépenses.",
    updateEmail: "Modifier l'adresse e-mail",
    updateYourEmail: 'Modifiez votre adresse e-mail',
} satisfies TranslationTable['chalkwingPage'];
