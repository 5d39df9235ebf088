/*
 * Gives the Italian texts for activating a physical card with its last four digits. One error
 * covers a mismatch and another covers too many wrong attempts, and the PIN text warns that the
 * number will not be shown again.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: 'Attiva carta',
    activatePhysicalCard: 'Attiva carta fisica',
    error: {
        thatDidNotMatch: 'Le cifre non corrispondono alle ultime 4 della tua carta. Riprova.',
        throttled:
            'Hai inserito in modo errato le ultime 4 cifre della tua Tallivo Card troppe volte. Se sei sicuro che i numeri siano corretti, contatta Valetor per risolvere il problema. Altrimenti, riprova più tardi.',
    },
    pleaseEnterLastFour: 'Inserisci le ultime quattro cifre della tua carta.',
    rememberPin: "La tua carta è pronta all'uso. Memorizza questo PIN: non verrà più mostrato.",
} satisfies TranslationTable['activateCardPage'];
