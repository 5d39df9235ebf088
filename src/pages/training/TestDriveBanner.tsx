/*
 * Draws a strip with a line of text and a small button. It does not navigate or change any state:
 * a press is passed to the caller's onPress, which decides how the tour ends.
 */
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

/** Says above the tour that it is one, and leads out of it. */
export function TestDriveBanner({onPress}: {onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // A narrow layout shows this text alone. Otherwise a second sentence is joined to it with a
    // full stop and a space, so 'A' and 'B' become 'A. B', and this translation should not end in
    // a full stop of its own.
    const text = translate('testDrive.banner.currentlyTestDrivingTallivo');
    return (
        <View
            dataSet={{dragArea: false}}
            style={[
                styles.highlightBG,
                styles.borderBottom,
                styles.flexRow,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.gap3,
                styles.p3,
            ]}
        >
            <Text style={styles.flexShrink1}>
                {shouldUseNarrowLayout ? text : `${text}. ${translate('testDrive.banner.readyForTheRealThing')}`}
            </Text>
            <Button small success text={translate('testDrive.banner.getStarted')} onPress={onPress} />
        </View>
    );
}
