/*
 * Turns the state of rows, badges, avatars, mentions, reactions and panes into style objects.
 * createRecordUtils closes over a theme and its ready styles, and the helpers it returns choose
 * among their entries by flags, names or measures. Where several flags can be true at once, the
 * order of the tests decides which one shows. Nothing is stored between calls, and ready styles
 * are either returned themselves or spread into new objects.
 */
import CONST from '@src/constants/CONST';
import type {ThemeStyles} from '..';
import type {Style} from '../flattenStyle';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';
import {plainUtils} from './layout';

/**
 * The single list of avatar sizes. The name type below is taken from its keys, so an entry added
 * here is accepted by getAvatarSize at once, while getContainerStyles treats it as default until
 * it gets a case.
 */
const AVATAR_SIZES = {
    'mention-icon': variables.avatarSizeMentionIcon,
    'small-subscript': variables.avatarSizeSmallSubscript,
    subscript: variables.avatarSizeSubscript,
    'mid-subscript': variables.avatarSizeMidSubscript,
    smaller: variables.avatarSizeSmaller,
    small: variables.avatarSizeSmall,
    'small-normal': variables.avatarSizeSmallNormal,
    default: variables.avatarSizeNormal,
    header: variables.avatarSizeHeader,
    medium: variables.avatarSizeMedium,
    'medium-large': variables.avatarSizeMediumLarge,
    'large-normal': variables.avatarSizeLargeNormal,
    large: variables.avatarSizeLarge,
    'large-bordered': variables.avatarSizeLargeBordered,
    xlarge: variables.avatarSizeXLarge,
} as const;

/**
 * Limits callers to keys of the table, which is why the lookup needs no fallback.
 */
export type AvatarSizeName = keyof typeof AVATAR_SIZES;

/**
 * Stands outside the factory because it needs neither theme nor styles.
 */
export function getAvatarSize(size: AvatarSizeName): number {
    return AVATAR_SIZES[size];
}

/** Styles of rows, badges, avatars, reactions and panes. */
export const createRecordUtils = (theme: ThemeColors, styles: ThemeStyles) => ({
    getAvatarSize,

    /** The empty place that an avatar will take. */
    getContainerStyles: (size: AvatarSizeName, isInReportAction = false): Style[] => {
        // Each case pairs a size with the margin that belongs to it. Sizes without a case, such as
        // 'header' or 'subscript', take the default placeholder.
        switch (size) {
            case 'small':
                return [styles.emptyAvatarSmall, styles.emptyAvatarMarginSmall];
            case 'smaller':
                return [styles.emptyAvatarSmaller, styles.emptyAvatarMarginSmaller];
            case 'medium':
                return [styles.emptyAvatarMedium, styles.emptyAvatarMargin];
            case 'large':
                return [styles.emptyAvatarLarge, styles.mb2, styles.mr2];
            case 'xlarge':
                return [styles.emptyAvatarXLarge, styles.mb3, styles.mr3];
            default:
                // isInReportAction counts only here. The sizes with their own case ignore it.
                return [styles.emptyAvatar, isInReportAction ? styles.emptyAvatarMarginChat : styles.emptyAvatarMargin];
        }
    },

    getReportTableColumnStyles: (
        columnName: string,
        isDateColumnWide = false,
        isAmountColumnWide = false,
        isTaxAmountColumnWide = false,
        isDateColumnFullWidth = false,
    ): Style => {
        const columns = CONST.SEARCH.TABLE_COLUMNS;
        // The name decides between a fixed width and a share of the free room. Header and cells
        // must be given the same flags, or their widths differ.
        switch (columnName) {
            case CONST.REPORT.TRANSACTION_LIST.COLUMNS.COMMENTS:
            // Comments come from another group of constants than the other columns but share the
            // receipt's width.
            case columns.RECEIPT:
                return {width: variables.w36, alignItems: 'center'};
            case columns.DATE:
                // Full width beats wide: with both flags set the column stretches and no fixed
                // width is given.
                return isDateColumnFullWidth ? styles.flex1 : {width: isDateColumnWide ? variables.w92 : variables.w52};
            case columns.CATEGORY:
            case columns.TAG:
                // flex1 is spread after the width, so for a key set by both, flex1 decides.
                return {width: variables.w36, ...styles.flex1};
            case columns.TAX_AMOUNT:
                // Amounts sit at the end of their column, so figures of different length line up
                // on the right. The tax column has its own flag and can stay narrow beside a wide
                // total.
                return {width: isTaxAmountColumnWide ? variables.w130 : variables.w96, alignItems: 'flex-end'};
            case columns.TOTAL_AMOUNT:
                return {width: isAmountColumnWide ? variables.w130 : variables.w96, alignItems: 'flex-end'};
            case columns.TYPE:
                return {width: variables.w20, alignItems: 'center'};
            case columns.ACTION:
                return {width: variables.w80, alignItems: 'center'};
            default:
                // An unknown column name doesn't fail but shares the free room.
                return styles.flex1;
        }
    },

    getItemBackgroundColorStyle: (
        isSelected: boolean,
        isFocused: boolean,
        isDisabled: boolean,
        selectedBG: string,
        focusedBG: string,
    ): Style => {
        // Selection comes first and holds for disabled items too. Focus shows only on an item that
        // is neither selected nor disabled.
        if (isSelected) {
            return {backgroundColor: selectedBG};
        }
        return isFocused && !isDisabled ? {backgroundColor: focusedBG} : {};
    },

    getBadgeColorStyle: (isSuccess: boolean, isError: boolean, isPressed = false, isAdHoc = false): Style => {
        // Success is tested before error, so a badge flagged as both gets the success ground.
        // isAdHoc changes the colour only in this branch.
        if (isSuccess) {
            // A coloured badge answers a press by dimming, where a neutral one changes its ground.
            return {backgroundColor: isAdHoc ? theme.warningBG : theme.successBG, opacity: isPressed ? variables.pressDimValue : 1};
        }
        if (isError) {
            return {backgroundColor: theme.errorBG, opacity: isPressed ? variables.pressDimValue : 1};
        }
        // An empty object leaves the ground of an unpressed neutral badge to the styles around it.
        return isPressed ? {backgroundColor: theme.buttonHoveredBG} : {};
    },
    getIconColorStyle: (isSuccess: boolean, isError: boolean): string => {
        // Error is tested first here, the reverse of getBadgeColorStyle: with both flags set the
        // icon is in the danger colour.
        if (isError) {
            return theme.danger;
        }
        return isSuccess ? theme.iconSuccessFill : theme.icon;
    },
    // The margin follows the spread, as it has to replace one that the form style may carry.
    getDotIndicatorTextStyles: (isErrorText = true): Style =>
        isErrorText ? {...styles.formError, marginTop: 0} : {...styles.formHelp, marginTop: 0},

    getCheckboxPressableStyle: (borderRadius = 6): Style => ({padding: 2, borderRadius, alignItems: 'center', justifyContent: 'center'}),
    // The corner radius never exceeds half the side, the point at which the box is already a
    // circle. A size of 6 with the default radius gives 3.
    getCheckboxContainerStyle: (size: number, borderRadius = 4): Style => ({
        ...styles.checkboxContainer,
        width: size,
        height: size,
        borderRadius: Math.min(borderRadius, size / 2),
    }),
    // The fixed popover width needs a known window width above the breakpoint. A width that is
    // missing, 0 or exactly at the breakpoint leaves the item's width open.
    getContextMenuItemStyles: (windowWidth?: number): Style[] => [
        styles.popoverMenuItem,
        windowWidth && windowWidth > variables.mobileResponsiveWidthBreakpoint ? {width: variables.popoverWidth} : {},
    ],

    getEmojiReactionBubbleStyle: (isHovered: boolean, hasUserReacted: boolean, isContextMenu = false): Style => {
        // The user's own reaction outranks hover, so a bubble they have chosen doesn't change its
        // ground under the mouse.
        const ground = hasUserReacted ? theme.ourMentionBG : isHovered ? theme.buttonHoveredBG : theme.buttonDefaultBG;
        // The context menu values come last to override the bubble's own. Outside the menu the
        // spread of false adds nothing. A radius of 16 is half of the height of 32, which makes
        // the ends fully round.
        return {
            ...styles.emojiReactionBubble,
            backgroundColor: ground,
            ...(isContextMenu && {height: 32, borderRadius: 16, paddingHorizontal: 12}),
        };
    },
    getEmojiReactionBubbleTextStyle: (isContextMenu = false): Style =>
        isContextMenu
            ? {fontSize: variables.fontSizeLarge, lineHeight: variables.lineHeightLarge}
            : {fontSize: variables.fontSizeSmall, lineHeight: variables.lineHeightSmall},
    getEmojiReactionCounterTextStyle: (hasUserReacted: boolean): Style => ({color: hasUserReacted ? theme.ourMentionText : theme.text}),

    getMentionStyle: (isOurMention: boolean): Style => ({
        backgroundColor: isOurMention ? theme.ourMentionBG : theme.mentionBG,
        borderRadius: variables.componentBorderRadiusSmall,
        paddingHorizontal: 4,
        fontWeight: '700',
    }),
    getMentionTextColor: (isOurMention: boolean): string => (isOurMention ? theme.ourMentionText : theme.mentionText),
    getCodeFontSize: (isInsideH1: boolean, isInsideTaskTitle = false): number => {
        // A task title wins over a heading: code inside both takes the title's size.
        if (isInsideTaskTitle) {
            return variables.fontSizeXLarge;
        }
        return isInsideH1 ? variables.fontSizeNormal : variables.fontSizeLabel;
    },
    // The key is present even when its value is undefined, so spreading this result over another
    // style clears that style's ground.
    getColoredBackgroundStyle: (isColored: boolean): Style => ({backgroundColor: isColored ? theme.mentionBG : undefined}),

    // The highlighted row keeps its colour under the mouse, because the index is compared before
    // hover is looked at. An index that matches no row highlights none.
    getAutoCompleteSuggestionItemStyle: (highlightedIndex: number, rowHeight: number, isHovered: boolean, rowIndex: number): Style[] => [
        {
            height: rowHeight,
            flexDirection: 'row',
            alignItems: 'center',
            paddingHorizontal: 12,
            borderRadius: variables.componentBorderRadius,
        },
        rowIndex === highlightedIndex
            ? {backgroundColor: theme.activeComponentBG}
            : isHovered
              ? {backgroundColor: theme.hoverComponentBG}
              : {},
    ],
    // The 16 is added to the height of the rows: 120 for the rows gives a box of 136, and what
    // goes beyond is cut off.
    getAutoCompleteSuggestionContainerStyle: (height: number): Style => ({
        ...styles.popoverContainer,
        height: height + 16,
        overflow: 'hidden',
    }),
    // Fixed placement ties these numbers to the window, so left and bottom must be measured from
    // its edges and not from a parent.
    getBaseAutoCompleteSuggestionContainerStyle: ({left, width, bottom}: {left: number; width: number; bottom: number}): Style => ({
        position: 'fixed',
        left,
        width,
        bottom,
        zIndex: variables.zIndexPopover,
    }),
    getSelectionListPopoverHeight: (itemCount: number, windowHeight: number, isSearchable: boolean): Style => {
        // Everything but the rows: the button and spacing always, the search field with its gap
        // only if the list is searchable.
        const chrome = (isSearchable ? variables.inputHeight + 12 : 0) + variables.buttonLargeHeight + 48;
        // The list grows with its items up to 65 percent of the window, for instance 650 in a
        // window of 1000.
        return {height: Math.min(itemCount * variables.optionRowHeight + chrome, windowHeight * 0.65)};
    },

    /** The card of a right-hand pane: over the whole of a narrow window, at the right of a wide one. */
    getCardStyles: (screenWidth: number): Style => ({
        position: 'absolute',
        top: 0,
        right: 0,
        height: '100%',
        width: screenWidth <= variables.mobileResponsiveWidthBreakpoint ? screenWidth : variables.sideBarWidth,
        backgroundColor: 'transparent',
    }),
    /** The page behind panes must neither scroll nor move with them. */
    getNavigationModalCardStyle: (): Style => ({position: 'absolute', top: 0, height: '100%', width: '100%'}),
    // Before the upload is done pb0 is added after pv3. Afterwards the spread of false leaves the
    // vertical padding as it is.
    getHighResolutionInfoWrapperStyle: (isUploaded: boolean): Style => ({...styles.ph5, ...styles.pv3, ...(!isUploaded && styles.pb0)}),
    // The radius comes from the shared one-value helper, imported directly, so this module doesn't
    // depend on the assembled set.
    getPDFPasswordFormStyle: (shouldUseNarrowLayout: boolean): Style => ({
        width: shouldUseNarrowLayout ? '100%' : variables.sideBarWidth,
        ...plainUtils.getBorderRadiusStyle(variables.componentBorderRadiusCard),
    }),
    getSuccessReportCardLostIllustrationStyle: (): Style => ({width: variables.cardPreviewWidth, height: variables.cardPreviewHeight}),
});
