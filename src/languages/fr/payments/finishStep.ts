/*
 * Supplies the French wording for the end of bank account setup: thanks, notice that an adviser
 * will look over the information, an invitation to chat, and a prompt to enable two-factor
 * authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: "Activez l'authentification à deux facteurs (2FA) pour éviter la fraude",
    iHaveA: "J'ai une question",
    letsFinish: 'Terminons dans le chat !',
    secure: 'Sécurisez votre compte',
    thanksFor:
        "Merci pour ces informations. Un conseiller dédié va maintenant les examiner. Nous reviendrons vers vous s'il nous manque quelque chose ; en attendant, n'hésitez pas à nous poser vos questions.",
    weTake: 'Nous prenons votre sécurité au sérieux. Veuillez configurer la 2FA dès maintenant pour renforcer la protection de votre compte.',
} satisfies TranslationTable['finishStep'];
