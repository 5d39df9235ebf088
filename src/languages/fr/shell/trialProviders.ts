/*
 * French wording for simulated bank login, identity check and social security number steps, in
 * which the user picks the outcome instead of a real provider.
 */
import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: "Connexion bancaire d'essai",
        notice: "Il s'agit d'un essai. Aucune vraie banque n'est contactée, et les comptes sont fictifs.",
        chooseBank: 'Choisissez une banque',
        logIn: 'Se connecter',
    },
    identityCheck: {
        title: "Vérification d'identité d'essai",
        notice: "Il s'agit d'un essai. Aucun document ni visage n'est enregistré ou vérifié : vous choisissez l'issue de la vérification.",
        chooseOutcome: "Quelle doit être l'issue de la vérification ?",
        passed: 'Mon identité est confirmée',
        unreadable: "Ma pièce d'identité est illisible",
        pending: 'Un examen manuel est nécessaire',
        failed: 'Mon identité ne peut pas être confirmée',
        finish: 'Terminer la vérification',
    },
    // Both endings come from the caller, so the digits shown can follow the ones being tested.
    // With `fullSSN` 1111 and `questions` 2222, the text says that a number ending in 1111 is
    // asked for in full and one ending in 2222 leads to more questions.
    ssnNotice: ({fullSSN, questions}) =>
        `Il s'agit d'un essai : personne n'est recherché. Inventez un numéro : s'il se termine par ${fullSSN}, il sera demandé en entier ; s'il se termine par ${questions}, d'autres questions suivront.`,
    fail: 'Simuler une erreur',
    leave: 'Quitter',
} satisfies TranslationTable['trialProviders'];
