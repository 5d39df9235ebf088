/*
 * Italian title, subtitle and return link text for the security options.
 */
import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: 'Torna alla pagina Sicurezza',
    subtitle: "Abilita l'autenticazione a due fattori per proteggere il tuo account.",
    title: 'Opzioni di sicurezza',
} satisfies TranslationTable['securityPage'];
