/*
 * Supplies the French text for activating a physical card by entering its last four digits.
 * Separate errors cover a mismatch and too many wrong attempts. The success text warns that the
 * PIN will not be displayed again, so that warning must survive any rewording.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: 'Activer la carte',
    activatePhysicalCard: 'Activer la carte physique',
    error: {
        thatDidNotMatch: 'Cela ne correspondait pas aux 4 derniers chiffres de votre carte. Veuillez réessayer.',
        throttled:
            'Vous avez saisi incorrectement les 4 derniers chiffres de votre carte Tallivo trop de fois. Si vous êtes sûr que les chiffres sont corrects, veuillez contacter Valetor pour résoudre le problème. Sinon, réessayez plus tard.',
    },
    pleaseEnterLastFour: 'Veuillez entrer les quatre derniers chiffres de votre carte.',
    rememberPin: "Votre carte est prête à l'emploi. Mémorisez ce code PIN : il ne sera plus affiché.",
} satisfies TranslationTable['activateCardPage'];
