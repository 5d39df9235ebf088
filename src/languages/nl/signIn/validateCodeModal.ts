/*
 * Dutch texts for a page that shows a magic code and reports what comes next: success, an expired
 * code or a required two-factor code. The entries or and requestOneHere are sentence fragments, so
 * their punctuation and lower case are needed to join other text.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeModal = {
    description: 'Voer de code in waar je met inloggen bent begonnen.',
    expiredCodeDescription: 'Ga terug naar het oorspronkelijke apparaat en vraag een nieuwe code aan',
    expiredCodeTitle: 'Magische code verlopen',
    or: ', of',
    requestOneHere: 'vraag er hier een aan',
    signInHere: 'Liever hier inloggen',
    successfulSignInDescription: 'Ga terug naar je oorspronkelijke tabblad om door te gaan.',
    successfulSignInTitle: 'Je bent ingelogd!',
    tfaRequiredDescription: 'Voer de tweefactorauthenticatiecode in waar je probeert in te loggen.',
    tfaRequiredTitle: 'Tweefactorauthenticatie vereist',
    title: 'Hier is je magische code',
} satisfies TranslationTable['validateCodeModal'];
