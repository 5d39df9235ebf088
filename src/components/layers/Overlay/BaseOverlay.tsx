import type {MouseEvent, UIEvent} from 'react';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useSidePanelOffset} from '@src/hooks/layout/SidePanelOffsetContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {isSecondClick} from '@src/libs/focus/keepDoubleClicks';
import {motion} from '@src/styles';

export interface OverlayProps {
    onPress?: () => void;
    hasMarginLeft?: boolean;
    hasMarginRight?: boolean;
    /** How dense the veil is, from 0 to 1. It follows a change smoothly, and comes and goes with the card that it lies in. */
    progress?: number;
}

/** The veil behind a pane. Its upper strip still moves the window when it is dragged. */
export function BaseOverlay({onPress, hasMarginLeft = false, hasMarginRight = false, progress = 1}: OverlayProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const sidePanelOffset = useSidePanelOffset();
    const half = {
        accessibilityLabel: translate('common.close'),
        accessibilityRole: CONST.ROLE.BUTTON,
        tabIndex: -1,
        onPress: onPress && ((event: UIEvent) => !isSecondClick(event) && onPress()),
        // The focus is on its way into the pane
        onMouseDown: (event: MouseEvent) => isSecondClick(event) && event.preventDefault(),
    };
    return (
        <View
            nativeID="BaseOverlay"
            dataSet={{veil: true}}
            style={[
                styles.overlayBackground,
                styles.overlayStyles({progress, hasMarginLeft, hasMarginRight, sidePanelOffset}),
                {transition: `opacity ${progress ? motion.paneIn : motion.paneOut}ms ${motion.easing}`},
            ]}
        >
            <View style={[styles.flex1, styles.flexColumn]}>
                <PressableWithoutFeedback
                    {...half}
                    nativeID={CONST.OVERLAY.TOP_BUTTON_NATIVE_ID}
                    style={[styles.draggableTopBar, styles.boxShadowNone, styles.cursorAuto]}
                />
                <PressableWithoutFeedback
                    {...half}
                    nativeID={CONST.OVERLAY.BOTTOM_BUTTON_NATIVE_ID}
                    style={[styles.flex1, styles.boxShadowNone, styles.cursorAuto, {WebkitAppRegion: 'no-drag'}]}
                />
            </View>
        </View>
    );
}
