/*
 * Draws one row of a radio group: a label, a circle and, below them, whatever the caller adds. It
 * keeps no state; the caller says whether the row is selected and hears of a press through
 * `onSelect`, which also runs when the row is selected already.
 */
import type {ReactNode} from 'react';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {SelectCircle} from '@src/components/controls/SelectCircle';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface MergeChoiceProps {
    /**
     * Serves as the visible text and as the accessibility label, so it has to make sense when read
     * out alone.
     */
    label: string;
    isSelected: boolean;
    onSelect: () => void;
    /** Stands under the label. */
    children?: ReactNode;
}

/** What one of the two expenses has to offer. */
export function MergeChoice({label, isSelected, onSelect, children}: MergeChoiceProps) {
    const styles = useThemeStyles();
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.RADIO}
            aria-checked={isSelected}
            accessibilityLabel={label}
            onPress={onSelect}
            style={[styles.p2, styles.gap2, styles.borderRadiusComponentNormal]}
            hoverStyle={styles.activeComponentBG}
        >
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                <Text style={[styles.flex1, styles.textStrong, styles.breakWord]}>{label}</Text>
                <SelectCircle isChecked={isSelected} />
            </View>
            {children}
        </PressableWithoutFeedback>
    );
}
