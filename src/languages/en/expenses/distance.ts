/**
 * Supplies the texts for entering a route and showing its map. Under mapPending, "subtitle" is for
 * being offline, "onlineSubtitle" for a map still loading, and the two error keys for a load that
 * failed.
 */
export const distance = {
    addStop: 'Add stop',
    address: 'Address',
    centerMap: 'Center the map',
    deleteWaypoint: 'Delete waypoint',
    deleteWaypointConfirmation: 'Are you sure you want to delete this waypoint?',
    error: {
        selectSuggestedAddress: 'Please select a suggested address or use current location',
    },
    mapPending: {
        errorSubtitle: 'There was an error loading the map. Please try again.',
        errorTitle: 'Map error',
        onlineSubtitle: 'One moment while we set up the map',
        subtitle: 'The map will be generated when you go back online',
        title: 'Map pending',
    },
    waypointDescription: {
        start: 'Start',
        stop: 'Stop',
    },
};
