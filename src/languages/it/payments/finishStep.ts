/*
 * Gives the Italian closing text of an account setup: thanks for the data, notice that support
 * staff will look at it, and a prompt to protect the account with two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: "Abilita l'autenticazione a due fattori (2FA) per prevenire le frodi",
    iHaveA: 'Ho una domanda',
    letsFinish: 'Concludiamo in chat!',
    secure: 'Proteggi il tuo account',
    thanksFor:
        "Grazie per questi dati. Ora un addetto all'assistenza li esaminerà. Ti ricontatteremo se ci servirà altro; nel frattempo, scrivici pure per qualsiasi domanda.",
    weTake: 'Prendiamo sul serio la tua sicurezza. Configura subito la 2FA per proteggere ancora meglio il tuo account.',
} satisfies TranslationTable['finishStep'];
