/*
 * Draws a route and its stops on a Leaflet map and keeps them in view. One effect makes the map in
 * the container and puts it in state; once it is there, the tile effect, Direction and Marker each
 * add a layer to it and take that off in their cleanup. The view is moved by fit, which runs when
 * the map is made, when its container changes size, when the shown points change and when the
 * centring button is pressed.
 */
import * as Leaflet from 'leaflet';
import 'leaflet/dist/leaflet.css';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {createPortal} from 'react-dom';
import {icons} from '@src/assets/icons';
import {View} from '@src/components/controls/View';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {getBounds} from '@src/libs/expenses/distance/MapUtils';
import type {Coordinate} from '@src/libs/expenses/distance/MapUtils';
import {getApiRoot} from '@src/libs/server/Network/apiRoot';
import {variables} from '@src/styles';
import type {MapMarker, MapViewProps} from './types';

/**
 * Used both for Leaflet's icon box and for the disc drawn in it. Leaflet centres an icon of known
 * size on its coordinate, so the two must stay equal.
 */
const MARK_SIZE = CONST.MAP_MARKER_SIZE + 8;

/**
 * Coordinates here put longitude first and Leaflet wants latitude first: [13.4, 52.5] becomes
 * [52.5, 13.4].
 */
const toLatLng = ([lng, lat]: Coordinate): Leaflet.LatLngTuple => [lat, lng];

function Direction({map, coordinates}: {map: Leaflet.Map; coordinates: readonly Coordinate[]}) {
    const {paint} = useThemeStyles().mapDirectionLayer;
    useEffect(() => {
        const look = {color: paint['line-color'], weight: paint['line-width'], className: 'map-route', interactive: false};
        const line = Leaflet.polyline(coordinates.map(toLatLng), look).addTo(map);
        return () => void line.remove();
    }, [map, coordinates, paint]);
    return null;
}

function Marker({map, coordinate: [lng, lat], markerComponent}: MapMarker & {map: Leaflet.Map}) {
    const styles = useThemeStyles();
    // One element serves for the marker's whole life. Leaflet places it and the portal below fills
    // it, so a new markerComponent is drawn without making the Leaflet marker again.
    const [element] = useState(() => document.createElement('div'));
    useEffect(() => {
        const icon = Leaflet.divIcon({html: element, className: '', iconSize: [MARK_SIZE, MARK_SIZE]});
        const marker = Leaflet.marker([lat, lng], {icon, interactive: false, keyboard: false}).addTo(map);
        return () => void marker.remove();
    }, [map, element, lng, lat]);
    const disc = {width: MARK_SIZE, height: MARK_SIZE, borderRadius: variables.componentBorderRadiusRounded};
    return createPortal(
        <View testID="MapMarker" style={[styles.cardBG, styles.border, styles.alignItemsCenter, styles.justifyContentCenter, disc]}>
            {markerComponent}
        </View>,
        element,
    );
}

export default function MapView({
    accessToken,
    interactive = false,
    mapPadding,
    initialState,
    directionCoordinates = [],
    waypoints,
    style,
}: MapViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [userLocation] = useLodex(LODEXKEYS.USER_LOCATION);
    const container = useRef<HTMLDivElement>(null);
    const [map, setMap] = useState<Leaflet.Map>();
    const stops = waypoints.map(({coordinate}) => coordinate);
    // As text the points compare by content, so new arrays with the same points don't undo the
    // user's dragging. With no points it is still [[],[]], which counts as true in the effect that
    // tests it.
    const shownPoints = JSON.stringify([stops, directionCoordinates]);

    const fit = (target: Leaflet.Map) => {
        if (stops.length + directionCoordinates.length === 0) {
            target.setView(
                toLatLng(userLocation ? [userLocation.longitude, userLocation.latitude] : initialState.location),
                initialState.zoom,
                {animate: false},
            );
            return;
        }
        // For bounds without extent, as a lone point would give, maxZoom is what limits how close
        // the map comes.
        const {southWest, northEast} = getBounds(stops, directionCoordinates);
        target.fitBounds([toLatLng(southWest), toLatLng(northEast)], {
            padding: [mapPadding, mapPadding],
            maxZoom: CONST.MAPBOX.SINGLE_MARKER_ZOOM,
            animate: false,
        });
    };
    // Lets the effects use the latest points, padding and location without having them as
    // dependencies, which would build the map anew. The button calls fit itself, as effect events
    // are for effects only.
    const refit = useEffectEvent(fit);

    useEffect(() => {
        if (!container.current) {
            return undefined;
        }
        const gestures = {
            dragging: interactive,
            scrollWheelZoom: interactive,
            doubleClickZoom: interactive,
            touchZoom: interactive,
            keyboard: interactive,
        };
        // These options are read when the map is made, so a change of interactive makes a new one.
        // With zoomSnap at 0.25, bounds that would fit at zoom 12.6 are shown at 12.5 and not at
        // 12.
        const made = Leaflet.map(container.current, {
            ...gestures,
            boxZoom: false,
            zoomControl: false,
            attributionControl: false,
            zoomAnimation: false,
            zoomSnap: 0.25,
        });
        refit(made);
        setMap(made);
        // Leaflet remembers the size of its container, so invalidateSize has it measured again
        // before the fit.
        const observer = new ResizeObserver(() => refit(made.invalidateSize()));
        observer.observe(container.current);
        return () => {
            observer.disconnect();
            made.remove();
        };
    }, [interactive]);
    useEffect(() => {
        // The token must be filled in before Leaflet gets the address: it fills {z}, {x} and {y}
        // itself, and throws on a placeholder that it has no value for.
        const address = (CONFIG.MAP_TILE_URL || `${getApiRoot()}files/tiles/{z}/{x}/{y}.svg`).replace(
            '{token}',
            encodeURIComponent(accessToken),
        );
        const tiles = map && Leaflet.tileLayer(address).addTo(map);
        return () => void tiles?.remove();
    }, [map, accessToken]);
    useEffect(() => (map && shownPoints ? refit(map) : undefined), [map, shownPoints]);

    // Leaflet's stylesheet gives its panes z-indexes in the hundreds. The container's zIndex of 0
    // holds them together below the button that follows, and isolation keeps this stack apart from
    // the page around it.
    return (
        <View style={[styles.pRelative, {isolation: 'isolate'}, style]}>
            <div
                ref={container}
                role="group"
                aria-label={translate('tabSelector.map')}
                style={{position: 'absolute', inset: 0, zIndex: 0, background: theme.activeComponentBG}}
            />
            {map && directionCoordinates.length > 0 && <Direction map={map} coordinates={directionCoordinates} />}
            {map && waypoints.map((marker) => <Marker key={marker.id} map={map} {...marker} />)}
            {map && interactive && (
                <View style={[styles.pAbsolute, styles.cardBG, styles.borderRadiusComponentNormal, {right: 8, bottom: 8}]}>
                    <HeaderButton icon={icons.crosshair} label={translate('distance.centerMap')} onPress={() => fit(map)} />
                </View>
            )}
        </View>
    );
}
