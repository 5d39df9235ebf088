/*
 * Draws the buttons to the previous and next page, each only where the list has a page on that
 * side. It keeps no state: the caller owns the page, the visibility and the hide timer, and hears
 * of presses through the callbacks. Both buttons come from one helper, so they differ only in
 * label, icon, side and handler.
 */
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Button} from '@src/components/controls/Button';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';

interface CarouselButtonsProps {
    page: number;
    attachments: readonly unknown[];
    shouldShowArrows: boolean;
    onBack: () => void;
    onForward: () => void;
    cancelAutoHideArrow: () => void;
    autoHideArrow: () => void;
}

/** The arrows beside a page, where there is one to go to. */
export function CarouselButtons({
    page,
    attachments,
    shouldShowArrows,
    onBack,
    onForward,
    cancelAutoHideArrow,
    autoHideArrow,
}: CarouselButtonsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    if (!shouldShowArrows) {
        return null;
    }
    // Pressing in calls cancelAutoHideArrow and letting go calls autoHideArrow, so the caller can
    // keep the arrows up for as long as one is held down.
    const draw = (label: string, icon: ImageAsset, side: 'left' | 'right', onPress: () => void) => (
        <Tooltip text={label}>
            <View style={[styles.attachmentArrow, {[side]: shouldUseNarrowLayout ? 8 : 32, zIndex: 1}]}>
                <Button
                    small
                    icon={icon}
                    iconFill={theme.text}
                    innerStyles={styles.arrowIcon}
                    accessibilityLabel={label}
                    onPress={onPress}
                    onPressIn={cancelAutoHideArrow}
                    onPressOut={autoHideArrow}
                />
            </View>
        </Tooltip>
    );
    // With three attachments, page 0 gets only the next arrow, page 1 both, and page 2 only the
    // previous one. On page 0 of an empty or one-item list neither condition holds.
    return (
        <>
            {page > 0 && draw(translate('common.previous'), icons['chevron-left'], 'left', onBack)}
            {page < attachments.length - 1 && draw(translate('common.next'), icons['chevron-right'], 'right', onForward)}
        </>
    );
}
