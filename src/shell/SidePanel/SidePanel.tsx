/*
 * Draws the help panel with its backdrop and wires its keys, focus and history. SidePanel decides
 * whether anything is mounted; Help then takes the open state from useSidePanel and passes it to
 * two animated layers, the backdrop and the sliding pane. Whatever closes the panel, be it a key,
 * the backdrop or the header button, goes through the same closeSidePanel, so the state itself
 * lives outside these components.
 */
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {FocusTrapForModal} from '@src/components/layers/FocusTrap';
import {AnimatedView} from '@src/components/layers/Modal/AnimatedView';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useSidePanel} from '@src/hooks/layout/useSidePanel';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {ModalFocusManager} from '@src/libs/focus/ModalFocusManager';
import {isRHPVisibleSelector} from '@src/libs/store/selectors/account';
import {motion} from '@src/styles';
import {HelpContent} from './HelpContent';
import {useSyncSidePanelWithHistory} from './useSyncSidePanelWithHistory';

const {DEBUG, ESCAPE, NEW_CHAT, SEARCH, SHORTCUTS} = CONST.KEYBOARD_SHORTCUTS;
/**
 * SidePanelProvider times isSidePanelTransitionEnded with the same two durations. They have to
 * stay equal, or the panel would be unmounted before it has slid out, or linger after it.
 */
const timing = {enteringDuration: motion.paneIn, leavingDuration: motion.paneOut};
const {easing} = motion;
const FADE = {
    entering: {from: {opacity: 0}, to: {opacity: 1, easing}},
    leaving: {from: {opacity: 1}, to: {opacity: 0, easing}},
};
/**
 * The percentage refers to the pane's own width, so it starts and ends just outside its place
 * whatever width sidePanelContentWidth gives it.
 */
const SLIDE = {
    entering: {from: {transform: 'translateX(100%)'}, to: {transform: 'none', easing}},
    leaving: {from: {transform: 'none'}, to: {transform: 'translateX(100%)', easing}},
};

function Help() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isExtraLargeScreenWidth, isSmallScreenWidth} = useResponsiveLayout();
    const {shouldHideSidePanel, shouldHideSidePanelBackdrop, closeSidePanel} = useSidePanel();
    // While the right-hand pane is visible the backdrop gets no FADE, since spreading false adds
    // no props, and its opacity style is chosen by the same flag.
    const [isRHPVisible = false] = useLodex(LODEXKEYS.MODAL, {selector: isRHPVisibleSelector});
    const isOverContent = !isExtraLargeScreenWidth && !shouldHideSidePanel;

    // What the other keys open takes the place of a panel that lies over the content.
    const makeRoom = () => !isExtraLargeScreenWidth && closeSidePanel();
    // Escape is bound only while the panel covers content, so a docked panel does not close on it.
    useKeyboardShortcut(ESCAPE, closeSidePanel, {isActive: isOverContent});
    // Unlike the three shortcuts below, this one closes a docked panel too, as it calls
    // closeSidePanel without looking at the window width.
    useKeyboardShortcut(DEBUG, closeSidePanel, {shouldBubble: true});
    useKeyboardShortcut(SEARCH, makeRoom, {shouldBubble: true});
    useKeyboardShortcut(NEW_CHAT, makeRoom, {shouldBubble: true});
    useKeyboardShortcut(SHORTCUTS, makeRoom, {shouldBubble: true});

    // Fields under the panel wait for the focus until it has gone
    useEffect(() => {
        if (!isOverContent) {
            return undefined;
        }
        // The cleanup keeps this very id, so the entry that was reset is the one released. It runs
        // when the panel closes, when the window grows until the panel is docked, and when Help is
        // unmounted.
        const focusID = ModalFocusManager.getId();
        ModalFocusManager.resetReadyToFocus(focusID);
        return () => ModalFocusManager.setReadyToFocus(focusID);
    }, [isOverContent]);

    return (
        <FocusTrapForModal active={isOverContent}>
            <View testID="side-panel" pointerEvents="box-none" style={styles.sidePanelContainer}>
                <AnimatedView
                    isShown={!shouldHideSidePanelBackdrop}
                    {...(!isRHPVisible && FADE)}
                    {...timing}
                    style={{position: 'absolute', inset: 0}}
                >
                    <PressableWithoutFeedback
                        tabIndex={-1}
                        accessibilityLabel={translate('modal.backdropLabel')}
                        onPress={closeSidePanel}
                        style={[styles.sidePanelOverlay, styles.sidePanelOverlayOpacity(isRHPVisible), styles.cursorDefault]}
                    />
                </AnimatedView>
                <AnimatedView
                    isShown={!shouldHideSidePanel}
                    {...SLIDE}
                    {...timing}
                    role="complementary"
                    pointerEvents="auto"
                    style={[
                        styles.sidePanelContent,
                        styles.sidePanelContentWidth(isSmallScreenWidth),
                        styles.sidePanelContentBorderWidth(isExtraLargeScreenWidth),
                        isExtraLargeScreenWidth && styles.boxShadowNone,
                    ]}
                >
                    <HelpContent closeSidePanel={closeSidePanel} />
                </AnimatedView>
            </View>
        </FocusTrapForModal>
    );
}

/** The help at the right edge: docked in a very wide window, over the content of others. */
export function SidePanel() {
    const {sidePanelNVP, shouldHideSidePanel, isSidePanelTransitionEnded} = useSidePanel();
    // Called here and not in Help, because it must go on listening while the panel is closed and
    // Help is unmounted; otherwise a step forward in the history could not open the panel again.
    useSyncSidePanelWithHistory();
    // Right after closing, shouldHideSidePanel is true but the transition has not ended, so Help
    // stays to play its way out; it goes once both are true. Nothing is shown before the stored
    // setting has arrived.
    return sidePanelNVP && !(shouldHideSidePanel && isSidePanelTransitionEnded) ? <Help /> : null;
}
