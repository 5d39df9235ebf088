/*
 * Polish texts for the page opened from a magic link: the code itself, an expired code, a
 * completed sign-in, or a two-factor code still needed. The leading space in or and the lower-case
 * start of requestOneHere let them continue a sentence, so trimming or capitalising them would
 * break it.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeModal = {
    description: 'Wprowadź go tam, gdzie rozpoczęto logowanie.',
    expiredCodeDescription: 'Wróć do pierwszego urządzenia i poproś o nowy kod',
    expiredCodeTitle: 'Magiczny kod wygasł',
    or: ' lub',
    requestOneHere: 'poproś o niego tutaj',
    signInHere: 'Zaloguj się tutaj',
    successfulSignInDescription: 'Wróć do poprzedniej karty, aby kontynuować.',
    successfulSignInTitle: 'Zalogowano!',
    tfaRequiredDescription: 'Wprowadź kod uwierzytelniania dwuskładnikowego tam, gdzie próbujesz się zalogować.',
    tfaRequiredTitle: 'Wymagane uwierzytelnianie dwuskładnikowe',
    title: 'Oto Twój magiczny kod',
} satisfies TranslationTable['validateCodeModal'];
