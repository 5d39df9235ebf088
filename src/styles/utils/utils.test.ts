/*
 * Checks the assembled helpers against the real light theme, with expected values worked out from
 * the inputs or from shared variables. Tooltip cases vary one measured target, while the others
 * pass plain values and compare the returned objects. A document must exist, because the tooltip
 * cases create elements and replace its hit test.
 */
import {describe, expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import {createStyles, themes, variables} from '..';
import {createStyleUtils} from '.';

/**
 * Made once for all tests, which works because the helpers keep nothing between calls.
 */
const styles = createStyles(themes.light);
const StyleUtils = createStyleUtils(themes.light, styles);

describe('tooltips', () => {
    // The middle of the target is at 410, far enough from both edges that no shift applies unless
    // a test moves it.
    const target = {windowWidth: 1000, xOffset: 400, yOffset: 300, tooltipTargetWidth: 20, tooltipTargetHeight: 20, maxWidth: 360};
    // Padding is switched off so that the box is exactly the text's width plus 1.
    const measured = {...target, tooltipContentWidth: 200, tooltipWrapperHeight: 24, shouldAddHorizontalPadding: false};

    test('stay unseen until they are measured', () => {
        // The target alone has no measured sizes, so every position keeps its starting value.
        expect(StyleUtils.getTooltipStyles(target).rootWrapperStyle).toMatchObject({opacity: 0, top: 0, left: 0});
    });

    test('stand centred above their target, or below it where there is no room', () => {
        expect(StyleUtils.getTooltipStyles(measured).rootWrapperStyle).toMatchObject({
            opacity: 1,
            top: 300 - 24 - 4,
            left: 410 - 201 / 2,
            width: 201,
        });
        // Each entry alone must send the box below: too little room above, the explicit flag, and
        // an anchor at the top.
        for (const below of [
            {yOffset: 10},
            {shouldForceRenderingBelow: true},
            {anchorAlignment: {horizontal: 'center', vertical: 'top'} as const},
        ]) {
            const params = {...measured, ...below};
            expect(StyleUtils.getTooltipStyles(params).rootWrapperStyle.top).toBe(params.yOffset + 20 + 4);
        }
    });

    test('move below a header that covers their target', () => {
        const header = document.createElement('div');
        // The test DOM does no layout, so the rectangle is given by hand. It starts above the
        // target at 300 and ends at 310, inside it.
        header.getBoundingClientRect = () => ({top: 200, bottom: 310}) as DOMRect;
        // This replacement isn't undone, but the tests after it pass no tooltip and so never reach
        // it.
        document.elementFromPoint = () => header;
        // The tooltip is a separate element that doesn't contain the header, otherwise the hit
        // would be ignored. 324 is 300 + 20 + 4.
        expect(StyleUtils.getTooltipStyles({...measured, tooltip: document.createElement('div')}).rootWrapperStyle.top).toBe(324);
    });

    test('keep away from the edges of the window while their pointer stays at the target', () => {
        // A text of 199 makes the box 200 wide. Centred on a target at 0 it would start at -90.
        const atEdge = StyleUtils.getTooltipStyles({...measured, tooltipContentWidth: 199, xOffset: 0});
        // The shift needed to reach the gutter is rounded up to 108, and -90 + 108 gives 18.
        expect(atEdge.rootWrapperStyle.left).toBe(18);
        // Starts from the centred pointer at 94 and takes off the whole reach, so the pointer ends
        // at the corner radius.
        expect(atEdge.pointerWrapperStyle.left).toBe(94 - (100 - 6 - variables.componentBorderRadiusSmall));
        // At -4 the target is partly outside, so the box stays at -4 + 10 - 100.
        expect(StyleUtils.getTooltipStyles({...measured, tooltipContentWidth: 199, xOffset: -4}).rootWrapperStyle.left).toBe(-94);
    });
});

// The rows cover the fixed reduction, a table row just above and below its start length, the
// single sum of 21, and a large screen. The columns are small screen, width, length, participants
// and reduction.
test.each([
    [true, 340, 10, 2, 11],
    [true, 355, 15, 2, 2],
    [true, 355, 13, 2, 0],
    [true, 410, 19, 2, 3],
    [false, 300, 20, 4, 0],
])('an amount shrinks on a narrow window: %s %i %i %i', (isSmall, width, length, count, reduction) => {
    const size = StyleUtils.getAmountFontSizeAndLineHeight(isSmall, width, length, count);
    expect(size).toEqual({fontSize: variables.fontSizeXLarge - reduction, lineHeight: variables.lineHeightXXLarge - reduction});
});

test('the emoji list fits its window', () => {
    // The limit is lower than the wished height here, so both numbers are equal.
    expect(StyleUtils.getEmojiPickerListHeight(true, 400)).toEqual({height: 216, maxHeight: 216});
    expect(StyleUtils.getEmojiPickerListHeight(false, 1000)).toEqual({height: 300, maxHeight: 848});
    // toEqual ignores undefined keys, so this case fixes the height and the lack of any real
    // limit.
    expect(StyleUtils.getEmojiPickerListHeight(false)).toEqual({height: 300});
});

test('the ground under a dialog is mixed with its veil', () => {
    // Leaves out the veil's own share, which fits a black overlay. A light theme with another
    // overlay colour needs a different expectation.
    const veiled = Math.floor(255 * (1 - variables.overlayOpacity));
    // The same white in several notations, with commas, spaces, an ignored alpha and short digits,
    // has to give one result.
    for (const white of ['rgb(255, 255, 255)', 'RGBA(255 255 255 / 50%)', '#ffffff', '#fff']) {
        expect(StyleUtils.getThemeBackgroundColor(white)).toBe(`rgb(${veiled}, ${veiled}, ${veiled})`);
    }
    expect(StyleUtils.getThemeBackgroundColor('transparent')).toBe('transparent');
});

test('a picture is centred until it is larger than its container', () => {
    const picture = {imageSize: {width: 100, height: 50}, containerSize: {width: 200, height: 100}, isLoading: false};
    // At half scale the picture is 50 by 25, leaving (100 - 25) / 2 above and (200 - 50) / 2 at
    // the left.
    expect(StyleUtils.getZoomSizingStyle({...picture, zoomScale: 0.5, isZoomed: false})).toEqual({
        width: '50px',
        height: '25px',
        top: '37.5px',
        left: '75px',
    });
    expect(StyleUtils.getZoomSizingStyle({...picture, zoomScale: 2, isZoomed: true})).toEqual({width: '200px', height: '100px'});
    // The scale of 2 is capped at 1 because the picture isn't zoomed.
    expect(StyleUtils.getZoomSizingStyle({...picture, zoomScale: 2, isZoomed: false})).toEqual({
        width: '100px',
        height: '50px',
        top: '25px',
        left: '50px',
    });
    expect(StyleUtils.getZoomSizingStyle({...picture, imageSize: {width: 0, height: 0}, zoomScale: 1, isZoomed: false})).toBeUndefined();
});

test('modal paddings take the safe area only where asked', () => {
    const insets = {top: 20, bottom: 30, left: 0, right: 0};
    // Mixes numbers with a percentage so that both ways of adding are exercised.
    const modalContainerStyle = {marginTop: 5, paddingTop: 12, paddingBottom: '10%'};
    // marginTop is 5 + 20. The bottom margin wasn't asked for and has no own value, hence 0, and
    // paddingTop keeps its 12.
    expect(
        StyleUtils.getModalPaddingStyles({
            modalContainerStyle,
            insets,
            shouldAddTopSafeAreaMargin: true,
            shouldAddBottomSafeAreaPadding: true,
        }),
    ).toMatchObject({
        marginTop: 25,
        marginBottom: 0,
        paddingTop: 12,
        paddingBottom: 'calc(10% + 30px)',
    });
    // Without a bottom inset the container's top padding of 12 serves as the margin.
    expect(StyleUtils.getModalPaddingStyles({modalContainerStyle, insets: {}, shouldAddBottomSafeAreaMargin: true}).marginBottom).toBe(12);
});

test('buttons and menu rows answer hover and press, disabled ones do not', () => {
    const {ACTIVE, PRESSED, DISABLED} = CONST.BUTTON_STATES;
    expect(StyleUtils.getButtonBackgroundColorStyle(PRESSED)).toEqual({backgroundColor: themes.light.buttonPressedBG});
    // The second argument selects another colour for the same state, so each state is tied to its
    // flag here.
    expect(StyleUtils.getButtonBackgroundColorStyle(PRESSED, true)).toEqual({backgroundColor: themes.light.buttonHoveredBG});
    expect(StyleUtils.getButtonBackgroundColorStyle(ACTIVE, true)).toEqual({backgroundColor: themes.light.border});
    expect(StyleUtils.getButtonBackgroundColorStyle(DISABLED)).toEqual({});
});
