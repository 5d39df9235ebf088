/** Distance and per diem rates, the map and the position of the device. */
export const distanceConstants = {
    CUSTOM_UNITS: {
        NAME_DISTANCE: 'Distance',
        NAME_PER_DIEM_INTERNATIONAL: 'Per Diem International',
        DISTANCE_UNIT_MILES: 'mi',
        DISTANCE_UNIT_KILOMETERS: 'km',
        /** The first distance rate of a new workspace, for each mile. */
        MILEAGE_IRS_RATE: 0.7,
        DEFAULT_RATE: 'Default Rate',
        NEW_RATE: 'New Rate',
        RATE_DECIMALS: 3,
        /** The rate of an expense made outside a workspace. */
        FAKE_P2P_ID: '_FAKE_P2P_ID_',
        MILES_TO_KILOMETERS: 1.609344,
        KILOMETERS_TO_MILES: 0.621371,
    },
    DISTANCE_MERCHANT_SEPARATOR: '@',
    DISTANCE_DECIMAL_PLACES: 2,
    MAPBOX: {
        PADDING: 32,
        DEFAULT_ZOOM: 15,
        SINGLE_MARKER_ZOOM: 15,
        /** Longitude first, as everywhere on the map. */
        DEFAULT_COORDINATE: [-122.4021, 37.7911],
        STYLE_URL: 'mapbox://styles/mapbox/streets-v12',
        ANIMATION_DURATION_ON_CENTER_ME: 1000,
        CENTER_BUTTON_FADE_DURATION: 300,
    },
    SF_COORDINATES: [-122.4194, 37.7749],
    MAP_MARKER_SIZE: 20,
    YOUR_LOCATION_TEXT: 'Your Location',
    /** Milliseconds: how old a known position may be, and how long to wait for a new one. */
    GPS: {
        MAX_AGE: 60000,
        TIMEOUT: 10000,
    },
    RECENT_WAYPOINTS_NUMBER: 10,
} as const;
