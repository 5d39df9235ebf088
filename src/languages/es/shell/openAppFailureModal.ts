/*
 * Spanish texts for a failed load of the user's data.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The subtitle ends on an open "comuníquese con", so a contact has to follow it wherever it is
 * shown.
 */
export const openAppFailureModal = {
    refreshAndTryAgain: 'Actualizar e intentar de nuevo',
    subtitle:
        'No hemos podido cargar todos sus datos. Hemos sido notificados y estamos investigando el problema. Si esto persiste, por favor comuníquese con',
    title: 'Algo salió mal...',
} satisfies TranslationTable['openAppFailureModal'];
