/*
 * Fixed Spanish strings announcing a new app version. updatePrompt offers two ways to get it:
 * update now or restart later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: '¡Hay una nueva versión de esta aplicación!',
    notificationTitle: 'Actualización disponible',
    updateApp: 'Actualizar aplicación',
    updatePrompt: 'Hay una nueva versión de esta aplicación. Actualiza ahora o reiníciala más tarde para recibir los últimos cambios.',
} satisfies TranslationTable['baseUpdateAppModal'];
