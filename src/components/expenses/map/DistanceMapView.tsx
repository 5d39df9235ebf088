/*
 * Chooses what stands in the map's place: offline a PendingMapView with title and subtitle, online
 * the real MapView with all props passed on. MapView is imported through onDemand, whose second
 * function draws a PendingMapView that has no words and takes the caller's style.
 */
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {onDemand} from '@src/libs/platform/onDemand';
import {PendingMapView} from './PendingMapView';
import type {MapViewProps} from './types';

const MapView = onDemand<MapViewProps>(
    () => import('./MapView'),
    ({style}) => <PendingMapView style={style} />,
);

/** The map, whose code comes when the first one is shown. One that has failed gets a new try after every time offline. */
export function DistanceMapView(props: MapViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    if (isOffline) {
        return (
            <PendingMapView
                title={translate('distance.mapPending.title')}
                subtitle={translate('distance.mapPending.subtitle')}
                style={styles.mapEditView}
            />
        );
    }
    const failed = (
        <PendingMapView
            title={translate('distance.mapPending.errorTitle')}
            subtitle={translate('distance.mapPending.errorSubtitle')}
            style={styles.mapEditView}
        />
    );
    // The offline return above takes this boundary out of the tree, so going back online mounts a
    // new one that knows nothing of the earlier failure.
    return (
        <FaultBoundary subject={props.accessToken} fallback={failed}>
            <MapView {...props} />
        </FaultBoundary>
    );
}
