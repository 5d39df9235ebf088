/*
 * Spanish closing text for the moment the details have been handed in. It says that a support
 * agent will look at them, invites questions by chat, and urges the user to turn on two-factor
 * authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: 'Active la autenticación de dos factores (2FA) para evitar fraudes',
    iHaveA: 'Tengo una pregunta',
    letsFinish: '¡Terminemos en el chat!',
    secure: 'Proteja su cuenta',
    thanksFor:
        'Gracias por los datos. Un agente de soporte revisará ahora tu información. Te avisaremos si necesitamos algo más; mientras tanto, no dudes en escribirnos si tienes alguna pregunta.',
    weTake: 'Nos tomamos en serio su seguridad. Configure ahora la 2FA para añadir una capa adicional de protección a su cuenta.',
} satisfies TranslationTable['finishStep'];
