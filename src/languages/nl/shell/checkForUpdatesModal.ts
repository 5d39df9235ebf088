/*
 * Supplies the Dutch wording for the three outcomes of an update check: a new version, a failed
 * check, or nothing newer. Each outcome has its own title and message.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // Both variants promise a later notice, so neither asks the user to wait. When
        // isSilentUpdating is true the text says the version is nearly ready; otherwise it
        // mentions the background download.
        message: ({isSilentUpdating}) =>
            isSilentUpdating
                ? 'De nieuwe versie staat zo klaar. We laten het je weten wanneer je kunt bijwerken.'
                : 'We downloaden de nieuwe versie op de achtergrond. We laten het je weten zodra je die kunt installeren.',
        soundsGood: 'Prima',
        title: 'Update beschikbaar',
    },
    error: {
        message: 'We konden niet op updates controleren. Probeer het straks opnieuw.',
        title: 'Controle op updates mislukt',
    },
    notAvailable: {
        message: 'Je hebt de nieuwste versie al.',
        okay: 'Oké',
        title: 'Geen update beschikbaar',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
