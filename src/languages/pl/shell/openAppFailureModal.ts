/*
 * Polish texts for incomplete loading of the user's data. The subtitle stops at "skontaktuj się
 * z", so a contact has to follow it.
 */
import type {TranslationTable} from '@src/languages/types';

export const openAppFailureModal = {
    refreshAndTryAgain: 'Odśwież i spróbuj ponownie',
    subtitle:
        'Nie udało się wczytać wszystkich Twoich danych. Wiemy o problemie i już się nim zajmujemy. Jeśli nie ustąpi, skontaktuj się z',
    title: 'Coś poszło nie tak...',
} satisfies TranslationTable['openAppFailureModal'];
