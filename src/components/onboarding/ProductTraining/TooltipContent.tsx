/*
 * Draws the inside of a hint: a light bulb, the translated text and a way to answer. The entry in
 * TOOLTIPS decides which way: either a small cross that calls onClose, or two buttons that call
 * onConfirm and onDismiss. The two exclude each other, so a hint with buttons has no cross. The
 * component keeps no state, and what follows a press is up to the callbacks.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {MarkedText} from '@src/components/controls/MarkedText';
import {PressableWithDimming} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {TOOLTIPS} from './tooltips';
import type {TooltipName} from './tooltips';

/** What the two buttons of a hint do. Neither hides it: that is for its screen to decide. */
export interface TooltipButtons {
    /**
     * Both callbacks matter only for entries with action buttons, and the buttons are drawn even
     * if these are missing.
     */
    onConfirm?: () => void;
    onDismiss?: () => void;
}

interface TooltipContentProps extends TooltipButtons {
    name: TooltipName;
    /**
     * Called by the cross alone, not by the two buttons.
     */
    onClose: () => void;
}

export function TooltipContent({name, onClose, onConfirm, onDismiss}: TooltipContentProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const entry = TOOLTIPS.get(name);
    // A name may have no entry, and then nothing is drawn. The check comes after the hooks, so
    // that their order stays the same on each render.
    if (!entry) {
        return null;
    }
    // Also sets the alignment of the first row: the bulb stands at the top beside the text when
    // buttons follow, and in the middle when the cross shares the row.
    const hasButtons = !!entry.shouldRenderActionButtons;
    return (
        <View fsClass={CONST.FULLSTORY.CLASS.UNMASK} style={[styles.p2, styles.gap3]}>
            <View style={[styles.flexRow, styles.gap2, hasButtons ? styles.alignItemsStart : styles.alignItemsCenter]}>
                <Icon src={icons['light-bulb']} small fill={theme.tooltipHighlightText} />
                <MarkedText html={translate(entry.content)} style={[styles.textLabel, styles.flexShrink1, {color: theme.textReversed}]} />
                {!hasButtons && (
                    <PressableWithDimming
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={translate('common.noThanks')}
                        style={[styles.p2, {margin: -8, marginLeft: 0}]}
                        onPress={onClose}
                    >
                        <Icon src={icons.close} small fill={theme.textReversed} />
                    </PressableWithDimming>
                )}
            </View>
            {hasButtons && (
                <View style={[styles.flexRow, styles.gap2]}>
                    <Button
                        small
                        success
                        text={translate('productTrainingTooltip.scanTestTooltip.tryItOut')}
                        style={styles.flex1}
                        innerStyles={{boxShadow: `inset 0 0 0 1px ${theme.tooltipHighlightText}`}}
                        onPress={onConfirm}
                    />
                    <Button small text={translate('common.noThanks')} style={styles.flex1} onPress={onDismiss} />
                </View>
            )}
        </View>
    );
}
