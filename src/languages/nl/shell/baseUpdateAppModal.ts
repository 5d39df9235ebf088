/*
 * Supplies the Dutch wording that announces a new app version, both as a short notification and as
 * a prompt to update now or restart later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: 'Er is een nieuwe versie van deze app beschikbaar!',
    notificationTitle: 'Update beschikbaar',
    updateApp: 'App bijwerken',
    updatePrompt: 'Er is een nieuwe versie van deze app. Werk nu bij of start de app later opnieuw om de nieuwste wijzigingen te krijgen.',
} satisfies TranslationTable['baseUpdateAppModal'];
