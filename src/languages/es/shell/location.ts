/*
 * Spanish texts for using the current location and for the ways that can fail.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Read in the order please, allowPermission, tryAgain, three entries form one sentence; none has
 * spaces at its edges, so whatever joins them must add them.
 */
export const location = {
    allowPermission: 'permite el acceso a la ubicación en la configuración',
    notFound: 'No hemos podido encontrar tu ubicación. Inténtalo de nuevo o introduce una dirección manualmente.',
    permissionDenied: 'Parece que has denegado el acceso a tu ubicación.',
    please: 'Por favor,',
    tryAgain: 'e inténtalo de nuevo.',
    useCurrent: 'Usar ubicación actual',
} satisfies TranslationTable['location'];
