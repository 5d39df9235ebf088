/*
 * German text announcing a newer app version, once as a short notification with its title and once
 * as a longer prompt that also offers to restart later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: 'Eine neue Version dieser App ist verfügbar!',
    notificationTitle: 'Update verfügbar',
    updateApp: 'App aktualisieren',
    updatePrompt:
        'Eine neue Version dieser App ist verfügbar. Aktualisieren Sie jetzt oder starten Sie die App später neu, um die Neuerungen zu erhalten.',
} satisfies TranslationTable['baseUpdateAppModal'];
