/*
 * Supplies the Italian texts for entering the stops of a distance expense and for the state of its
 * map.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * In mapPending, subtitle promises the map once the user is back online, while onlineSubtitle asks
 * for a moment's wait.
 */
export const distance = {
    addStop: 'Aggiungi tappa',
    address: 'Indirizzo',
    centerMap: 'Centra la mappa',
    deleteWaypoint: 'Elimina tappa',
    deleteWaypointConfirmation: 'Sei sicuro di voler eliminare questa tappa?',
    error: {
        selectSuggestedAddress: 'Seleziona un indirizzo suggerito o usa la posizione attuale',
    },
    mapPending: {
        errorSubtitle: 'Si è verificato un errore durante il caricamento della mappa. Riprova.',
        errorTitle: 'Errore della mappa',
        onlineSubtitle: 'Un momento, stiamo preparando la mappa',
        subtitle: 'La mappa verrà generata quando tornerai online',
        title: 'Mappa in attesa',
    },
    waypointDescription: {
        start: 'Partenza',
        stop: 'Tappa',
    },
} satisfies TranslationTable['distance'];
