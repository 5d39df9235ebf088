/*
 * Draws two blocks side by side as a placeholder for the tab row, each with a grey bar, while
 * ShareRootPage has no item to show.
 */
import {View} from '@src/components/controls/View';
import {SkeletonViewContentLoader} from '@src/components/feedback/SkeletonViewContentLoader';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';

export function TabNavigatorSkeleton() {
    const styles = useThemeStyles();
    // The background colour doubles as the key, so the two styles in the list must differ in it.
    return (
        <View style={[styles.flexRow, styles.ph5]}>
            {[styles.highlightBG, styles.appBG].map((ground) => (
                <View key={ground.backgroundColor} style={[styles.flex1, styles.borderRadiusComponentNormal, ground]}>
                    <SkeletonViewContentLoader height={variables.buttonMediumHeight}>
                        <rect x="20%" y={13} width="60%" height={14} rx={4} />
                    </SkeletonViewContentLoader>
                </View>
            ))}
        </View>
    );
}
