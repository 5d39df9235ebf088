/*
 * Works out sizes, distances and positions from window measures, insets and flags, without needing
 * a theme. Safe area values start in getPlatformSafeAreaPadding, and getModalPaddingStyles then
 * joins them to a container's own spacing through getCombinedSpacing. Amount sizes come from a
 * table of width steps, and the picture and emoji list sizes are held within the space at hand.
 * Each function builds its result from its arguments and constants alone, so calls may come in any
 * order.
 */
import CONST from '@src/constants/CONST';
import {flattenStyle} from '../flattenStyle';
import type {Style, StyleProp} from '../flattenStyle';
import {variables} from '../variables';

/**
 * Distances in pixels from the window's edges. A side that is left out counts as 0 when paddings
 * are worked out.
 */
export interface Insets {
    top?: number;
    bottom?: number;
    left?: number;
    right?: number;
}

type Spacing = Style['marginTop'];

/** Paddings that keep clear of the window's unsafe edges. */
export function getPlatformSafeAreaPadding(insets?: Insets, insetsPercentage = 1) {
    // The top inset is taken whole, and only the other three are scaled. Insets of top 20 and
    // bottom 30 with a percentage of 0.5 give paddings of 20 and 15.
    return {
        paddingTop: insets?.top ?? 0,
        paddingBottom: (insets?.bottom ?? 0) * insetsPercentage,
        paddingLeft: (insets?.left ?? 0) * insetsPercentage,
        paddingRight: (insets?.right ?? 0) * insetsPercentage,
    };
}

/** Adds the safe area to a container's own distance. */
function getCombinedSpacing(own: Spacing, safeArea: number, shouldAddSafeArea: boolean | undefined): Spacing {
    // Without the flag the container's own value still has to be returned, because the caller
    // writes the key in either case.
    if (!shouldAddSafeArea) {
        return own ?? 0;
    }
    // A string such as '10%' can't be added to a number in script, so the sum is left to the
    // browser: '10%' and 30 give 'calc(10% + 30px)'. Numbers are simply added, 5 and 20 giving 25.
    return typeof own === 'string' ? `calc(${own} + ${safeArea}px)` : safeArea + (own ?? 0);
}

/**
 * The four flags act separately, one for each vertical margin or padding. A flag left out means
 * that the container's own value is used alone.
 */
interface ModalPaddingParams {
    shouldAddBottomSafeAreaMargin?: boolean;
    shouldAddTopSafeAreaMargin?: boolean;
    shouldAddBottomSafeAreaPadding?: boolean;
    shouldAddTopSafeAreaPadding?: boolean;
    modalContainerStyle: Style;
    insets: Insets;
}

/**
 * Top and bottom follow the flags, while the left and right paddings are the bare insets and take
 * nothing from the container.
 */
export function getModalPaddingStyles({
    shouldAddBottomSafeAreaMargin,
    shouldAddTopSafeAreaMargin,
    shouldAddBottomSafeAreaPadding,
    shouldAddTopSafeAreaPadding,
    modalContainerStyle,
    insets,
}: ModalPaddingParams) {
    const safeArea = getPlatformSafeAreaPadding(insets);
    const container = flattenStyle(modalContainerStyle);
    // With no inset at the bottom, a numeric top padding of the container stands in for it, so the
    // margin below matches the space inside the top. A top padding of 12 and empty insets give 12.
    // A top padding given as a string can't serve here, and the inset, then 0, is used.
    const bottomMargin = !insets.bottom && typeof container.paddingTop === 'number' ? container.paddingTop : safeArea.paddingBottom;
    return {
        marginTop: getCombinedSpacing(container.marginTop, safeArea.paddingTop, shouldAddTopSafeAreaMargin),
        marginBottom: getCombinedSpacing(container.marginBottom, bottomMargin, shouldAddBottomSafeAreaMargin),
        paddingTop: getCombinedSpacing(container.paddingTop, safeArea.paddingTop, shouldAddTopSafeAreaPadding),
        paddingBottom: getCombinedSpacing(container.paddingBottom, safeArea.paddingBottom, shouldAddBottomSafeAreaPadding),
        paddingLeft: safeArea.paddingLeft,
        paddingRight: safeArea.paddingRight,
    };
}

/** Rows: by how much a window is narrower than 420; then from which length on, and by how much, the amount shrinks. */
const AMOUNT_REDUCTIONS: ReadonlyArray<[narrowerBy: number, startLength: (count: number) => number, reduction: (count: number) => number]> =
    [
        [60, (count) => 18 - 2 * count, (count) => 2 * count],
        [50, (count) => 19 - 2 * count, (count) => 2 * (count - 1) + 1],
        [40, (count) => 20 - 2 * count, (count) => 2 * (count - 1)],
        [30, (count) => 21 - 2 * count, (count) => 2 * (count - 1) - 1],
        [20, (count) => 22 - 2 * count, (count) => 2 * (count - 2)],
    ];

/**
 * Returns how many units to take off the font size. In the table's range, the first length past
 * the start loses 2 and each further character 1 more, whatever the row or count.
 */
function getAmountReduction(isSmallScreenWidth: boolean, windowWidth: number, length: number, count: number) {
    const narrowerBy = 420 - windowWidth;
    // Windows of 420 and wider keep the full size, as does any layout not flagged as small.
    if (!isSmallScreenWidth || narrowerBy <= 0) {
        return 0;
    }
    // Below a width of 350 the length no longer matters and the reduction is fixed.
    if (narrowerBy > 70) {
        return 11;
    }
    // More than four participants count as four, which keeps the start lengths from sinking
    // further.
    const steps = Math.min(count, 4);
    // The rows run from the largest limit to the smallest, so the first match is the tightest one.
    // In another order a wide-window row would catch narrow windows too.
    const row = AMOUNT_REDUCTIONS.find(([limit]) => narrowerBy > limit);
    if (!row) {
        // From 400 up to 419 no row matches, and just one sum counts: length 19 with 2
        // participants makes 21 and gives 3.
        return length + steps === 21 ? 3 : 0;
    }
    const [, startLength, reduction] = row;
    // At width 355 the first row applies. With 2 participants it starts above length 14, so length
    // 15 gives 4 - (17 - 15) = 2 and length 13 gives 0.
    return length > startLength(steps) ? reduction(steps) - (17 - length) : 0;
}

/** Lets long amounts shrink on narrow windows. */
export function getAmountFontSizeAndLineHeight(
    isSmallScreenWidth: boolean,
    windowWidth: number,
    displayAmountLength: number,
    numberOfParticipant: number,
) {
    const reduction = getAmountReduction(isSmallScreenWidth, windowWidth, displayAmountLength, numberOfParticipant);
    // Both values lose the same amount, so the gap between font size and line height stays
    // constant.
    return {fontSize: variables.fontSizeXLarge - reduction, lineHeight: variables.lineHeightXXLarge - reduction};
}

export function getEmojiPickerListHeight(isRenderingShortcutRow: boolean, windowHeight?: number): {height: number; maxHeight?: number} {
    const shortcutRow = isRenderingShortcutRow ? CONST.CATEGORY_SHORTCUT_BAR_HEIGHT : 0;
    const height = CONST.NON_NATIVE_EMOJI_PICKER_LIST_HEIGHT + shortcutRow;
    // A window height that is missing or 0 sets no limit, and then the result has no maxHeight
    // key.
    if (!windowHeight) {
        return {height};
    }
    // The shortcut row counts twice: it raises the wished height above and lowers the limit here.
    // The smaller of the two wins.
    const maxHeight = windowHeight - CONST.EMOJI_PICKER_TEXT_INPUT_SIZES - shortcutRow;
    return {height: Math.min(height, maxHeight), maxHeight};
}

/** Outside production the wordmark carries a pill with the environment's name. */
export function getSignInWordmarkWidthStyle(isSmallScreenWidth: boolean, environment?: string) {
    // An environment that isn't given counts as non-production and gets the wider pill variant's
    // settings.
    if (environment === CONST.ENVIRONMENT.PRODUCTION) {
        return {width: isSmallScreenWidth ? variables.signInLogoWidth : variables.signInLogoWidthLargeScreen};
    }
    return {width: isSmallScreenWidth ? variables.signInLogoWidthPill : variables.signInLogoWidthLargeScreenPill};
}

interface Size {
    width: number;
    height: number;
}

interface ZoomParams {
    imageSize: Size;
    containerSize: Size;
    zoomScale: number;
    isZoomed: boolean;
    isLoading: boolean;
}

/** Size and place of a picture that can be zoomed in its container. */
export function getZoomSizingStyle({imageSize, containerSize, zoomScale, isZoomed, isLoading}: ZoomParams): Style | undefined {
    // A size of 0 means that the picture isn't measured yet, and undefined leaves the element
    // unstyled.
    if (isLoading || !imageSize.width || !imageSize.height) {
        return undefined;
    }
    // Half of the free space goes before the picture on each axis. Where the picture is larger
    // than its container the half would be negative, so it is held at 0 and the start of the
    // picture stays reachable.
    const centred = (scale: number) => ({
        height: `${imageSize.height * scale}px`,
        width: `${imageSize.width * scale}px`,
        top: `${Math.max((containerSize.height - imageSize.height * scale) / 2, 0)}px`,
        left: `${Math.max((containerSize.width - imageSize.width * scale) / 2, 0)}px`,
    });
    if (isZoomed) {
        // An enlarged picture gets no top or left. With a scale below 1, zooming in means natural
        // size, which is why centred gets 1 and not zoomScale.
        return zoomScale >= 1 ? {height: `${imageSize.height * zoomScale}px`, width: `${imageSize.width * zoomScale}px`} : centred(1);
    }
    // The cap at 1 keeps a small picture from being blown up to fill its container.
    return centred(Math.min(zoomScale, 1));
}

export type InteractionState = {pressed: boolean; hovered: boolean; focused: boolean; isDisabled: boolean; isScreenReaderActive: boolean};

/** A style, or a rule that gives one for the state of a pressable. */
export type StateStyle = StyleProp | ((state: InteractionState) => StyleProp);

/**
 * Must be called again whenever the state changes, since a rule is evaluated just once per call.
 */
export function parseStyleFromFunction(style: StateStyle, state: InteractionState): StyleProp {
    return typeof style === 'function' ? style(state) : style;
}

/** One-value styles. */
export const plainUtils = {
    // Arrays are opened one level deep, and false, null or undefined entries fall out, so callers
    // can write `condition && style`.
    combineStyles: (...styles: StyleProp[]): StyleProp[] => styles.flat().filter(Boolean),
    parseStyleFromFunction,
    getBackgroundColorStyle: (backgroundColor: string): Style => ({backgroundColor}),
    getColorStyle: (color: string): Style => ({color}),
    getBorderRadiusStyle: (borderRadius: number): Style => ({borderRadius}),
    getFontSizeStyle: (fontSize: number): Style => ({fontSize}),
    getLineHeightStyle: (lineHeight: number): Style => ({lineHeight}),
    getHeight: (height: number | string): Style => ({height}),
    getMinimumWidth: (minWidth: number | string): Style => ({minWidth}),
    getWidthStyle: (width: number | string): Style => ({width}),
    getWidthAndHeightStyle: (width: number, height = width): Style => ({width, height}),
    getDirectionStyle: (direction: string): Style => (direction === CONST.DIRECTION.LEFT ? {transform: 'rotate(180deg)'} : {}),
    growlNotificationTranslateY: (translateY: number): Style => ({transform: [{translateY}]}),
    // An offset of 0 gives an empty style and leaves the modal's height free.
    getOuterModalStyle: (windowHeight: number, viewportOffsetTop: number): Style =>
        viewportOffsetTop ? {maxHeight: windowHeight, marginTop: viewportOffsetTop} : {},
    getErrorPageContainerStyle: (safeAreaPaddingBottom = 0): Style => ({flex: 1, padding: 20, paddingBottom: 20 + safeAreaPaddingBottom}),
    // Accepts null as well, because spreading it adds nothing. A side that is present but
    // undefined does replace the 0.
    getSafeAreaInsets: (insets?: Insets | null) => ({top: 0, bottom: 0, left: 0, right: 0, ...insets}),
    getNavigationBarType: (insets?: Insets): 'none' | 'gesture-bar' => (insets?.bottom ? 'gesture-bar' : 'none'),
    /** The hidden copy by which a growing text field measures itself. */
    autoGrowHeightHiddenInput: (width: number, maxHeight?: number): Style => ({width, maxHeight, overflow: 'hidden'}),
};
