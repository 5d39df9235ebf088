/*
 * Holds the fixed German texts for entering a distance expense by waypoints. The map messages
 * separate three situations: still loading while online, waiting for a connection, and failed to
 * load. Changing one should keep that distinction clear to the user.
 */
import type {TranslationTable} from '@src/languages/types';

export const distance = {
    addStop: 'Stopp hinzufügen',
    address: 'Adresse',
    centerMap: 'Karte zentrieren',
    deleteWaypoint: 'Wegpunkt löschen',
    deleteWaypointConfirmation: 'Möchten Sie diesen Wegpunkt wirklich löschen?',
    error: {
        selectSuggestedAddress: 'Bitte wählen Sie eine vorgeschlagene Adresse oder verwenden Sie den aktuellen Standort',
    },
    mapPending: {
        errorSubtitle: 'Beim Laden der Karte ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
        errorTitle: 'Kartenfehler',
        onlineSubtitle: 'Einen Moment, wir bereiten die Karte vor',
        subtitle: 'Die Karte wird erstellt, sobald Sie wieder online sind',
        title: 'Ausstehende Karte',
    },
    waypointDescription: {
        start: 'Start',
        stop: 'Stopp',
    },
} satisfies TranslationTable['distance'];
