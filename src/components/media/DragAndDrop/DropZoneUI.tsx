/*
 * Draws a padded wrapper, a rounded ground inside it and, in the middle, an icon above a title.
 * The dashes belong to a further box laid over the innermost one; it ignores the pointer, so it
 * can't get between the drag and the area below. Nothing here listens for a drag: whoever renders
 * this decides when it shows.
 */
import type {ImageAsset} from '@src/assets/icons';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface DropZoneUIProps {
    icon: ImageAsset;
    /**
     * Without a title the text element is still drawn, empty, and the icon keeps its margin.
     */
    dropTitle?: string;
    /** The ground, which tells where the files would go. */
    dropStyles?: StyleProp;
    dropTextStyles?: StyleProp;
    dropWrapperStyles?: StyleProp;
    /** The dashes around the zone that the pointer is in. */
    dashedBorderStyles?: StyleProp;
}

const ICON_SIZE = 100;

/** What an area that takes files looks like while they are held over it. */
export function DropZoneUI({icon, dropTitle, dropStyles, dropTextStyles, dropWrapperStyles, dashedBorderStyles}: DropZoneUIProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Styles from the caller stand after the built-in ones in each list; keep that order when
    // adding to them.
    return (
        <View style={[styles.dropWrapper, styles.p2, dropWrapperStyles]}>
            <View style={[styles.flex1, styles.p2, {borderRadius: variables.componentBorderRadiusLarge}, dropStyles]}>
                <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, {position: 'relative'}]}>
                    <View style={styles.mb3}>
                        <Icon src={icon} fill={theme.text} width={ICON_SIZE} height={ICON_SIZE} />
                    </View>
                    <Text style={[styles.textDropZone, styles.textAlignCenter, dropTextStyles]}>{dropTitle}</Text>
                    <View
                        style={[
                            styles.pAbsolute,
                            styles.borderRadiusComponentNormal,
                            {inset: 0, pointerEvents: 'none'},
                            dashedBorderStyles,
                        ]}
                    />
                </View>
            </View>
        </View>
    );
}
