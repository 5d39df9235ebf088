/*
 * German texts for activating a physical card by entering its last four digits. A wrong entry and
 * too many wrong entries have separate errors, because the first invites another try while the
 * second points to support or a later attempt. The PIN text has to keep its warning that the PIN
 * is not shown again.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: 'Karte aktivieren',
    activatePhysicalCard: 'Physische Karte aktivieren',
    error: {
        thatDidNotMatch: 'Das stimmt nicht mit den letzten 4 Ziffern Ihrer Karte überein. Bitte versuchen Sie es erneut.',
        throttled:
            'Sie haben die letzten 4 Ziffern Ihrer Tallivo Card zu oft falsch eingegeben. Wenn Sie sicher sind, dass die Ziffern stimmen, wenden Sie sich bitte an Valetor. Andernfalls versuchen Sie es später erneut.',
    },
    pleaseEnterLastFour: 'Bitte geben Sie die letzten vier Ziffern Ihrer Karte ein.',
    rememberPin: 'Ihre Karte ist einsatzbereit. Merken Sie sich diese PIN: Sie wird nicht noch einmal angezeigt.',
} satisfies TranslationTable['activateCardPage'];
