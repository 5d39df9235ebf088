/*
 * Polish texts for finding the user's location. Three of them are pieces of one sentence, read as
 * please, allowPermission, tryAgain: "Proszę", "zezwolić w ustawieniach na dostęp do lokalizacji",
 * "i spróbować ponownie."
 */
import type {TranslationTable} from '@src/languages/types';

export const location = {
    allowPermission: 'zezwolić w ustawieniach na dostęp do lokalizacji',
    notFound: 'Nie udało się ustalić Twojej lokalizacji. Spróbuj ponownie lub wprowadź adres ręcznie.',
    permissionDenied: 'Wygląda na to, że dostęp do Twojej lokalizacji jest zablokowany.',
    please: 'Proszę',
    tryAgain: 'i spróbować ponownie.',
    useCurrent: 'Użyj bieżącej lokalizacji',
} satisfies TranslationTable['location'];
