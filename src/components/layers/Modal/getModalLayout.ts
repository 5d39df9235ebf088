/*
 * Decides from a modal's type, the theme and the width of the screen where the moving box stands,
 * how the sheet in it looks, and which animations, times and veil go with it. Three presets hold
 * the motion; each case spreads one of them first and then sets its own values over it. It keeps
 * no state, so equal input gives an equal layout.
 */
import CONST from '@src/constants/CONST';
import {motion, variables} from '@src/styles';
import type {Style, StyleProp, ThemeColors} from '@src/styles';
import type {ThemeStyles} from '@src/styles';
import type {ModalAnimationIn, ModalAnimationOut} from './animations';
import type {ModalType, WindowPosition} from './types';

interface ModalLayout {
    /** The box that moves, and where it stands in the window. */
    container: StyleProp;
    /** The sheet in it. */
    sheet: StyleProp;
    animationIn: ModalAnimationIn;
    animationOut: ModalAnimationOut;
    animationInTiming: number;
    animationOutTiming: number;
    backdropOpacity: number;
}

interface LayoutParams {
    styles: ThemeStyles;
    theme: ThemeColors;
    isSmallScreenWidth: boolean;
    /**
     * Only popovers read this; left out, it adds nothing to their container.
     */
    popoverAnchorPosition?: WindowPosition;
}

const {MODAL_TYPE, ANIMATION_TIMING} = CONST.MODAL;

/**
 * The constant types keep the animation names literal; as plain strings they would not fit the
 * layout's fields.
 */
const FADE = {
    animationIn: 'fadeIn',
    animationOut: 'fadeOut',
    animationInTiming: ANIMATION_TIMING.DEFAULT_IN,
    animationOutTiming: ANIMATION_TIMING.DEFAULT_OUT,
    backdropOpacity: variables.overlayOpacity,
} as const;
/**
 * Changes the movement alone: times and veil stay those of the fade.
 */
const SLIDE_FROM_RIGHT = {...FADE, animationIn: 'slideInRight', animationOut: 'slideOutRight'} as const;
const SLIDE_FROM_FOOT = {...FADE, animationIn: 'slideInUp', animationOut: 'slideOutDown'} as const;

const WHOLE_WINDOW: Style = {position: 'absolute', inset: 0};
/**
 * The padding keeps a centered dialog off the edges of the window.
 */
const CENTER: Style = {...WHOLE_WINDOW, alignItems: 'center', justifyContent: 'center', padding: variables.pageGutter};

/** How each type of modal looks and moves. */
export function getModalLayout(type: ModalType, {styles, theme, isSmallScreenWidth, popoverAnchorPosition}: LayoutParams): ModalLayout {
    // Fills its container. Being clipped, it leaves scrolling to its content, unlike the dialog
    // below.
    const page: Style = {flex: 1, width: '100%', backgroundColor: theme.appBG, overflow: 'hidden'};
    // A dialog grows with its content up to the height of its container, then scrolls vertically
    // within itself.
    const dialog: StyleProp = [
        styles.confirmDialog,
        {maxHeight: '100%', paddingHorizontal: 0, paddingVertical: variables.modalPadding, overflow: 'hidden auto'},
    ];

    switch (type) {
        case MODAL_TYPE.CONFIRM:
            return {...FADE, container: CENTER, sheet: dialog};
        case MODAL_TYPE.CENTERED_SMALL:
            return {...FADE, container: CENTER, sheet: [dialog, {width: variables.modalWidthCenteredSmall}]};
        case MODAL_TYPE.CENTERED:
        case MODAL_TYPE.CENTERED_UNSWIPEABLE:
        case MODAL_TYPE.CENTERED_SWIPEABLE_TO_RIGHT:
            // A small screen has no room for a dialog around a page, so the page takes the whole
            // window and slides in.
            if (isSmallScreenWidth) {
                return {...SLIDE_FROM_RIGHT, container: WHOLE_WINDOW, sheet: page};
            }
            // Combines the frame of a dialog with the surface of a page: the full width is held to
            // a maximum, and the dialog's vertical padding is taken back.
            return {
                ...FADE,
                container: CENTER,
                sheet: [dialog, page, {maxWidth: variables.modalWidthCentered, paddingVertical: 0}],
            };
        case MODAL_TYPE.BOTTOM_DOCKED:
            // Stays clear of the header's height at the top: with a header of 60px in a window of
            // 800px, the sheet gets at most 740px.
            return {
                ...SLIDE_FROM_FOOT,
                container: {
                    position: 'absolute',
                    left: 0,
                    right: 0,
                    bottom: 0,
                    maxHeight: `calc(100% - ${variables.contentHeaderHeight}px)`,
                },
                sheet: {
                    flexShrink: 1,
                    paddingVertical: variables.popoverMenuPadding,
                    backgroundColor: theme.cardBG,
                    borderTopLeftRadius: variables.componentBorderRadiusXLarge,
                    borderTopRightRadius: variables.componentBorderRadiusXLarge,
                    boxShadow: theme.elevation.floating,
                    '--edge': '1px',
                    overflow: 'hidden auto',
                },
            };
        case MODAL_TYPE.RIGHT_DOCKED:
            // The container's style gets its width from the size of the screen; the sheet then
            // fills it.
            return {
                ...SLIDE_FROM_RIGHT,
                container: [styles.modalStackNavigatorContainer, styles.modalStackNavigatorContainerWidth(isSmallScreenWidth)],
                sheet: page,
            };
        case MODAL_TYPE.FULLSCREEN:
            return {...FADE, container: WHOLE_WINDOW, sheet: page};
        // A type without a case of its own is laid out as a popover.
        case MODAL_TYPE.POPOVER:
        default:
            // The veil has no opacity, so the screen behind is not dimmed. The anchor is spread
            // last, so its values win over the defaults before it.
            return {
                ...FADE,
                animationInTiming: motion.popoverIn,
                animationOutTiming: motion.popoverOut,
                backdropOpacity: 0,
                container: {position: 'absolute', maxWidth: '100%', maxHeight: '100%', ...popoverAnchorPosition},
                sheet: [styles.popoverContainer, {flexShrink: 1, maxHeight: '100%', overflow: 'hidden auto'}],
            };
    }
}
