/*
 * German text for the three outcomes of an update check: a new version is available, the check
 * failed, or the app is already up to date.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // Both wordings promise a later notice, because the update cannot be installed yet at this
        // point. The flag only decides whether the background download is mentioned.
        message: ({isSilentUpdating}) =>
            isSilentUpdating
                ? 'Die neue Version ist in Kürze bereit. Wir sagen Ihnen Bescheid, sobald Sie aktualisieren können.'
                : 'Wir laden die neue Version im Hintergrund herunter und sagen Ihnen Bescheid, sobald sie installiert werden kann.',
        soundsGood: 'Alles klar',
        title: 'Update verfügbar',
    },
    error: {
        message: 'Wir konnten nicht nach Updates suchen. Bitte versuchen Sie es etwas später erneut.',
        title: 'Update-Suche fehlgeschlagen',
    },
    notAvailable: {
        message: 'Sie haben bereits die neueste Version.',
        okay: 'OK',
        title: 'Kein Update verfügbar',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
