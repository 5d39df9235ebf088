/*
 * Holds the French texts for entering a distance by stops on a map. The map placeholder has
 * separate wording for a failed load, for a map being prepared while online, and for one that has
 * to wait until the connection is back. All values are fixed strings, so nothing has to be passed
 * in.
 */
import type {TranslationTable} from '@src/languages/types';

export const distance = {
    addStop: 'Ajouter un arrêt',
    address: 'Adresse',
    centerMap: 'Centrer la carte',
    deleteWaypoint: 'Supprimer le point de passage',
    deleteWaypointConfirmation: 'Êtes-vous sûr de vouloir supprimer ce point de passage ?',
    error: {
        selectSuggestedAddress: "Veuillez sélectionner une adresse suggérée ou utiliser l'emplacement actuel",
    },
    mapPending: {
        errorSubtitle: "Une erreur s'est produite lors du chargement de la carte. Veuillez réessayer.",
        errorTitle: 'Erreur de carte',
        onlineSubtitle: 'Un instant, nous préparons la carte',
        subtitle: 'La carte sera générée dès votre retour en ligne',
        title: 'Carte en attente',
    },
    waypointDescription: {
        start: 'Départ',
        stop: 'Arrêt',
    },
} satisfies TranslationTable['distance'];
