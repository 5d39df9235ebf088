/*
 * German text for a start in which not all data could be loaded. The subtitle ends in "an" and
 * needs a contact after it.
 */
import type {TranslationTable} from '@src/languages/types';

export const openAppFailureModal = {
    refreshAndTryAgain: 'Aktualisieren und erneut versuchen',
    subtitle:
        'Wir konnten nicht alle Ihre Daten laden. Wir wurden benachrichtigt und untersuchen das Problem. Wenn das weiterhin besteht, wenden Sie sich bitte an',
    title: 'Etwas ist schiefgelaufen...',
} satisfies TranslationTable['openAppFailureModal'];
