/*
 * Spanish text for the three outcomes of an update check: a version is available, there is none,
 * or the check failed.
 */
import type {TranslationTable} from '@src/languages/types';

export const checkForUpdatesModal = {
    available: {
        // A falsy isSilentUpdating, including undefined, picks the second message, which mentions
        // the background download. Both messages promise a later notice.
        message: ({isSilentUpdating}) =>
            isSilentUpdating
                ? 'La nueva versión estará lista en breve. Te avisaremos cuando sea el momento de actualizar.'
                : 'Estamos descargando la nueva versión en segundo plano. Te avisaremos cuando esté lista para instalar.',
        soundsGood: 'De acuerdo',
        title: 'Actualización disponible',
    },
    error: {
        message: 'No hemos podido buscar actualizaciones. Por favor, inténtalo de nuevo en un rato.',
        title: 'Error al buscar actualizaciones',
    },
    notAvailable: {
        message: 'Ya tienes la última versión.',
        okay: 'Aceptar',
        title: 'No hay actualizaciones',
    },
} satisfies TranslationTable['checkForUpdatesModal'];
