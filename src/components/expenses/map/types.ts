import type {ReactNode} from 'react';
import type {Coordinate} from '@src/libs/expenses/distance/MapUtils';
import type {StyleProp} from '@src/styles';

export interface MapMarker {
    id: string;
    coordinate: Coordinate;
    markerComponent: ReactNode;
}

export interface MapViewProps {
    accessToken: string;
    /** Whether the map can be moved and zoomed. */
    interactive?: boolean;
    mapPadding: number;
    /** What shows while there is nothing on the map. */
    initialState: {zoom: number; location: Coordinate};
    directionCoordinates?: readonly Coordinate[];
    waypoints: readonly MapMarker[];
    style?: StyleProp;
}
