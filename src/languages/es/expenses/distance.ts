/*
 * Holds the Spanish texts for entering a route with stops and for its map. Under mapPending,
 * subtitle is for a user without a connection, onlineSubtitle for one whose map is still being
 * prepared, and the error pair for a failed load.
 */
import type {TranslationTable} from '@src/languages/types';

export const distance = {
    addStop: 'Añadir parada',
    address: 'Dirección',
    centerMap: 'Centrar el mapa',
    deleteWaypoint: 'Eliminar punto de ruta',
    deleteWaypointConfirmation: '¿Estás seguro de que quieres eliminar este punto de ruta?',
    error: {
        selectSuggestedAddress: 'Por favor, selecciona una dirección sugerida o usa la ubicación actual',
    },
    mapPending: {
        errorSubtitle: 'Se ha producido un error al cargar el mapa. Por favor, inténtalo de nuevo.',
        errorTitle: 'Error del mapa',
        onlineSubtitle: 'Un momento, estamos preparando el mapa',
        subtitle: 'El mapa se generará cuando vuelvas a tener conexión',
        title: 'Mapa pendiente',
    },
    waypointDescription: {
        start: 'Comienzo',
        stop: 'Parada',
    },
} satisfies TranslationTable['distance'];
