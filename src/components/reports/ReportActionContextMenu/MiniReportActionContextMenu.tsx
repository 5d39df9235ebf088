import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {ReportActionContextMenuBody} from './ReportActionContextMenuBody';
import type {ReportActionContextMenuBodyProps} from './ReportActionContextMenuBody';

interface MiniReportActionContextMenuProps extends Omit<ReportActionContextMenuBodyProps, 'isMini'> {
    /** The entry has no line with a name, over which the menu could lie. */
    displayAsGroup?: boolean;
    /** The word "New" stands right above the entry and must stay readable. */
    isBelowNewMarker?: boolean;
}

/** What is done most with an entry, floating over its upper right corner. */
export function MiniReportActionContextMenu({displayAsGroup = false, isBelowNewMarker = false, ...body}: MiniReportActionContextMenuProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const overlap = displayAsGroup ? 18 : 12;
    return (
        <View
            dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
            style={[
                {
                    position: 'absolute',
                    right: 20,
                    top: isBelowNewMarker ? 0 : -overlap,
                    zIndex: 1,
                    flexDirection: 'row',
                    gap: 2,
                    padding: 3,
                },
                styles.border,
                styles.borderRadiusNormal,
                styles.cardBG,
                {boxShadow: theme.elevation.raised},
            ]}
        >
            <ReportActionContextMenuBody {...body} isMini />
        </View>
    );
}
