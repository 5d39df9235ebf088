/*
 * Draws one row of the reorderable list of stops, with a drag handle, an icon for its place in the
 * route and its name or address. It keeps no state: the place, the number of stops and the drag
 * state come from the list, and a press reports the index back.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {getWaypointIcon} from '@src/components/expenses/map/getWaypointIcon';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';
import type {Waypoint} from '@src/types/lodex/expenses/Transaction';

interface DistanceRequestRenderItemProps {
    waypoint: Waypoint;
    index: number;
    /**
     * The number of stops in the whole route, which the icon is chosen by together with the index.
     */
    count: number;
    /** The row is being dragged. */
    isActive: boolean;
    onPress: (index: number) => void;
}

/** One stop of a route. */
export function DistanceRequestRenderItem({waypoint, index, count, isActive, onPress}: DistanceRequestRenderItemProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Only index 0 is described as the start; the last row is a stop like those between. An empty
    // name falls back to the address, as does a missing one. The background and shadow are added
    // only during a drag, to lift the row off the list.
    return (
        <MenuItemWithTopDescription
            description={translate(index === 0 ? 'distance.waypointDescription.start' : 'distance.waypointDescription.stop')}
            title={waypoint.name || waypoint.address}
            leftComponent={<Icon src={icons['drag-handles']} fill={theme.icon} additionalStyles={styles.cursorGrab} />}
            icon={getWaypointIcon(index, count)}
            iconWidth={variables.iconSizeSmall}
            iconHeight={variables.iconSizeSmall}
            wrapperStyle={isActive && {backgroundColor: theme.cardBG, boxShadow: theme.elevation.raised}}
            shouldShowRightIcon
            onPress={() => onPress(index)}
        />
    );
}
