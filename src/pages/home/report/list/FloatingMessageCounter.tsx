/*
 * Slides a small button in from one edge of the list and out again. The parent decides when it
 * shows, what it says and what a press does; nothing is remembered here. While hidden it stays
 * mounted, so that the movement can be animated both ways, and inert keeps it out of reach of
 * keyboard and pointer.
 */
import {memo} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {motion} from '@src/styles';

const ACTIVE_OFFSET = 12;
const INACTIVE_OFFSET = -52;

interface FloatingMessageCounterProps {
    isActive: boolean;
    hasNewMessages: boolean;
    /** Where it floats; at the bottom it leaves what a page begins with in sight. */
    edge?: 'top' | 'bottom';
    onPress: () => void;
}

/** Floats over the list and leads to what is new, or back to the newest messages. */
export const FloatingMessageCounter = memo(({isActive, hasNewMessages, edge = 'top', onPress}: FloatingMessageCounterProps) => {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // At the top this gives 12 when active and -52 when not; at the bottom -12 and 52. A positive
    // translateY moves down, so at either edge the button moves inwards to show and outwards to
    // hide.
    const offset = (isActive ? ACTIVE_OFFSET : INACTIVE_OFFSET) * (edge === 'top' ? 1 : -1);
    // The outer view spans the whole width and therefore lets the pointer through to the list;
    // only the box around the button takes it back.
    return (
        <View
            inert={!isActive}
            style={[
                {position: 'absolute', [edge]: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none'},
                {transform: `translateY(${String(offset)}px)`},
                {transition: `transform ${String(motion.popoverIn)}ms ${motion.easing}`},
            ]}
        >
            <View style={[styles.borderRadiusNormal, {pointerEvents: 'auto', boxShadow: theme.elevation.raised}]}>
                <Button
                    small
                    success
                    icon={icons['arrow-down-small']}
                    text={translate(hasNewMessages ? 'newMessages' : 'latestMessages')}
                    onPress={onPress}
                />
            </View>
        </View>
    );
});
