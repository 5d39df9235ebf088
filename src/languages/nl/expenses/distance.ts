/*
 * Supplies the Dutch texts for entering a route by stops and for the map that belongs to it. The
 * map texts separate three states: waiting for a connection, being prepared while online, and
 * failed to load, so the subtitle must match the state.
 */
import type {TranslationTable} from '@src/languages/types';

export const distance = {
    addStop: 'Stop toevoegen',
    address: 'Adres',
    centerMap: 'Kaart centreren',
    deleteWaypoint: 'Waypoint verwijderen',
    deleteWaypointConfirmation: 'Weet je zeker dat je dit waypoint wilt verwijderen?',
    error: {
        selectSuggestedAddress: 'Selecteer alstublieft een voorgesteld adres of gebruik de huidige locatie',
    },
    mapPending: {
        errorSubtitle: 'Er is een fout opgetreden bij het laden van de kaart. Probeer het alstublieft opnieuw.',
        errorTitle: 'Fout in de kaart',
        onlineSubtitle: 'Een ogenblik, we zetten de kaart klaar',
        subtitle: 'De kaart wordt gemaakt zodra je weer online bent',
        title: 'Kaart in behandeling',
    },
    waypointDescription: {
        start: 'Start',
        stop: 'Stop',
    },
} satisfies TranslationTable['distance'];
