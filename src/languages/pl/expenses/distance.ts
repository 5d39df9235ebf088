/*
 * Supplies the Polish texts for building a route from stops and showing it on a map. The
 * mapPending texts separate three situations: waiting for a connection, waiting while online, and
 * a map that failed to load.
 */
import type {TranslationTable} from '@src/languages/types';

export const distance = {
    addStop: 'Dodaj przystanek',
    address: 'Adres',
    centerMap: 'Wyśrodkuj mapę',
    deleteWaypoint: 'Usuń punkt trasy',
    deleteWaypointConfirmation: 'Czy na pewno chcesz usunąć ten punkt trasy?',
    error: {
        selectSuggestedAddress: 'Wybierz sugerowany adres lub użyj bieżącej lokalizacji',
    },
    mapPending: {
        errorSubtitle: 'Wystąpił błąd podczas wczytywania mapy. Spróbuj ponownie.',
        errorTitle: 'Błąd mapy',
        onlineSubtitle: 'Chwileczkę, przygotowujemy mapę',
        subtitle: 'Mapa zostanie wygenerowana, gdy wrócisz do trybu online',
        title: 'Oczekiwanie na mapę',
    },
    waypointDescription: {
        start: 'Początek',
        stop: 'Przystanek',
    },
} satisfies TranslationTable['distance'];
