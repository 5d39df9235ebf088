/*
 * Provides the French text for finding the user's position and for refused access. The please,
 * allowPermission and tryAgain pieces read as one sentence in that order.
 */
import type {TranslationTable} from '@src/languages/types';

export const location = {
    allowPermission: "autoriser l'accès à la localisation dans les paramètres",
    notFound: "Nous n'avons pas pu vous localiser. Veuillez réessayer ou entrer une adresse manuellement.",
    permissionDenied: "Il semble que vous ayez refusé l'accès à votre localisation.",
    please: 'Veuillez',
    tryAgain: 'et réessayer.',
    useCurrent: "Utiliser l'emplacement actuel",
} satisfies TranslationTable['location'];
