/*
 * Dutch texts for activating a physical card by its last four digits. A mismatch asks for another
 * try, while throttling after too many wrong entries suggests contacting support or waiting. The
 * PIN text warns that the number is shown once.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: 'Kaart activeren',
    activatePhysicalCard: 'Fysieke kaart activeren',
    error: {
        thatDidNotMatch: 'Dat zijn niet de laatste 4 cijfers van uw kaart. Probeer het opnieuw.',
        throttled:
            'U hebt de laatste 4 cijfers van uw Tallivo Card te vaak verkeerd ingevoerd. Weet u zeker dat de cijfers kloppen, neem dan contact op met Valetor. Probeer het anders later opnieuw.',
    },
    pleaseEnterLastFour: 'Voer de laatste vier cijfers van uw kaart in.',
    rememberPin: 'Uw kaart is klaar voor gebruik. Onthoud deze PIN: hij wordt niet opnieuw getoond.',
} satisfies TranslationTable['activateCardPage'];
