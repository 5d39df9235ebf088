/*
 * French wording for a sign-in screen that starts from one email or phone number and then adapts
 * to the case: new user, code sent, delivery suspended, login tied to another account, or single
 * sign-on.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    // Speaks of a code already on its way, while `newHere` promises one only after the user joins.
    codeSentTo: ({login}) => `Entrez le code magique envoyé à ${login}. Il devrait arriver dans une minute ou deux.`,
    emailSuspendedTitle: 'Nos e-mails ne vous parviennent pas',
    newCodeSent: 'Nous vous avons envoyé un nouveau code.',
    newHere: ({login}) => `Il n'existe pas encore de compte pour ${login}. Rejoignez-nous, et nous vous enverrons un code magique.`,
    newHereTitle: 'Ravis de faire votre connaissance',
    orSignInWith: 'ou connectez-vous avec',
    phoneSuspendedTitle: 'Nos SMS ne vous parviennent pas',
    phoneValidatedTitle: 'Votre numéro fonctionne à nouveau',
    secondaryLoginTitle: 'Cet identifiant appartient à un autre compte',
    singleSignOn: "Utiliser l'authentification unique",
    // Tells the user why sign-in continues on the company's page, and goes with
    // `singleSignOnTitle`.
    singleSignOnRequired: ({login}) => `L'entreprise à laquelle appartient ${login} connecte ses membres sur sa propre page.`,
    singleSignOnTitle: 'Votre entreprise gère votre connexion',
    startHere: 'Première visite ou retour parmi nous, tout commence par votre e-mail ou votre numéro de téléphone.',
    title: 'Ravis de vous voir',
    titleCodeByEmail: 'Consultez vos e-mails',
    titleCodeByPhone: 'Consultez vos SMS',
} satisfies TranslationTable['signInPage'];
