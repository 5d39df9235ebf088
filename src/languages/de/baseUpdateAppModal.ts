/*
 * German prompt to update the app now or restart it later to get the new version.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    updateApp: 'App aktualisieren',
    updatePrompt:
        'Eine neue Version dieser App ist verfügbar. Aktualisieren Sie jetzt oder starten Sie die App später neu, um die Neuerungen zu erhalten.',
} satisfies TranslationTable['baseUpdateAppModal'];
