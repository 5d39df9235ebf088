/*
 * Draws the route of a distance expense with a marker at each stop that has a coordinate, or
 * PendingMapView when the map can't be shown. While mounted, each instance counts towards
 * shownMaps, which the whole module shares and which decides when the Mapbox token is let go.
 */
import {useEffect} from 'react';
import {Icon} from '@src/components/controls/Icon';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {MapboxToken} from '@src/libs/actions/expenses/distance';
import {getWaypointCoordinate} from '@src/libs/expenses/distance/MapUtils';
import {getSortedWaypoints} from '@src/libs/expenses/TransactionUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {DistanceMapView} from './DistanceMapView';
import {getWaypointIcon} from './getWaypointIcon';
import {PendingMapView} from './PendingMapView';
import type {MapMarker} from './types';

interface ConfirmedRouteProps {
    transaction: Transaction | undefined;
    isSmallerIcon?: boolean;
    shouldHaveBorderRadius?: boolean;
    requireRouteToDisplayMap?: boolean;
    interactive?: boolean;
    /** Says in words why there is no map while offline. */
    shouldExplainPending?: boolean;
}

/** The token is kept fresh until the last map has gone. */
let shownMaps = 0;

/**
 * Works as an effect: the returned function undoes the count. With two maps mounted the count is
 * 2; when one goes it falls to 1 and the token is kept, and at 0 it is stopped.
 */
function keepToken() {
    shownMaps += 1;
    MapboxToken.init();
    return () => {
        shownMaps -= 1;
        if (shownMaps === 0) {
            MapboxToken.stop();
        }
    };
}

/** The way of a distance expense on a map, with a mark at every stop. */
export function ConfirmedRoute({
    transaction,
    isSmallerIcon,
    shouldHaveBorderRadius = true,
    requireRouteToDisplayMap = false,
    interactive,
    shouldExplainPending = false,
}: ConfirmedRouteProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    const [access] = useLodex(LODEXKEYS.MAPBOX_ACCESS_TOKEN);
    // The empty list ties the count to mounting and unmounting, so other renders don't change it.
    useEffect(() => keepToken(), []);

    const line = transaction?.routes?.route0?.geometry?.coordinates ?? [];
    const stops = getSortedWaypoints(transaction?.comment?.waypoints);
    const size = CONST.MAP_MARKER_SIZE;
    // The index counts stops without a coordinate too, so icons follow the place in the whole
    // route. It is also part of the id, which keeps two stops at the same spot apart.
    const markers = stops.flatMap((stop, index): MapMarker[] => {
        const coordinate = getWaypointCoordinate(stop);
        const markerComponent = <Icon src={getWaypointIcon(index, stops.length)} fill={theme.icon} width={size} height={size} />;
        return coordinate ? [{id: `${coordinate.join()},${index}`, coordinate, markerComponent}] : [];
    });
    const corners = !shouldHaveBorderRadius && {borderRadius: 0};
    // Offline, shouldExplainPending alone decides. Online, a token is needed, and also a route
    // line if requireRouteToDisplayMap is set.
    const canShow = isOffline ? shouldExplainPending : !!access?.token && (!requireRouteToDisplayMap || line.length > 0);
    if (!canShow) {
        return <PendingMapView isSmallerIcon={isSmallerIcon} style={corners} />;
    }
    // The token can be lacking here only while offline. Without any marker the map starts at the
    // default coordinate.
    return (
        <DistanceMapView
            interactive={interactive}
            accessToken={access?.token ?? ''}
            mapPadding={CONST.MAPBOX.PADDING}
            initialState={{zoom: CONST.MAPBOX.DEFAULT_ZOOM, location: markers[0]?.coordinate ?? CONST.MAPBOX.DEFAULT_COORDINATE}}
            directionCoordinates={line}
            waypoints={markers}
            style={[styles.mapView, corners]}
        />
    );
}
