/*
 * Gives rows, menu items, message parts, grounds and borders their looks in one theme. Entries
 * merge property by property, so a narrow one needs its base before it in the list:
 * optionRowCompact holds nothing but a minimum height and replaces that of optionRow, while
 * direction, gap and padding stay. Grounds may also carry the custom properties `--ground` and
 * `--edge`, which have to go along with the background they describe.
 */
import {defineStyles} from '../defineStyles';
import {FontUtils} from '../FontUtils';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * Where `--ground` is set it repeats the entry's own background, so change both together.
 * bgTransparent after activeComponentBG takes the edge of 1px back to 0px. The text gutter is 20
 * px: menuItem reaches it with a margin of 8 plus a padding of 12, reportActionItem with its '6px
 * 20px'. The zero margin of popoverMenuItem matters when it follows menuItem, whose 8 px would
 * otherwise stay. The reaction bubble's radius of 12 is half its height of 24, which makes the
 * ends round. borderTop and borderBottom write separate properties and can be combined in either
 * order.
 */
export const createRowStyles = (theme: ThemeColors) =>
    defineStyles({
        appBG: {backgroundColor: theme.appBG},
        cardBG: {backgroundColor: theme.cardBG},
        highlightBG: {backgroundColor: theme.highlightBG},
        hoveredComponentBG: {backgroundColor: theme.hoverComponentBG, '--ground': theme.hoverComponentBG},
        activeComponentBG: {backgroundColor: theme.activeComponentBG, '--edge': '1px'},
        messageHighlightBG: {backgroundColor: theme.messageHighlightBG, '--ground': theme.messageHighlightBG},
        bgTransparent: {backgroundColor: 'transparent', '--edge': '0px'},

        optionRow: {
            minHeight: variables.optionRowHeight,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 12,
            paddingHorizontal: 12,
            borderRadius: variables.componentBorderRadius,
        },
        optionRowCompact: {minHeight: variables.optionRowHeightCompact},
        selectionListStickyHeader: {backgroundColor: theme.appBG, zIndex: variables.zIndexSticky},
        sectionMenuItem: {
            height: variables.settingsRowHeight,
            flexDirection: 'row',
            alignItems: 'center',
            paddingHorizontal: 12,
            borderRadius: variables.componentBorderRadius,
        },
        /** Its text starts at the page's gutter, its ground a little before it. */
        menuItem: {
            minHeight: variables.menuRowHeight,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 12,
            marginHorizontal: 8,
            paddingHorizontal: 12,
            paddingVertical: 8,
            borderRadius: variables.componentBorderRadius,
        },
        popoverMenuItem: {
            marginHorizontal: 0,
            minHeight: variables.menuRowHeight,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 12,
            paddingHorizontal: 12,
            borderRadius: variables.componentBorderRadius,
        },
        menuItemTextContainer: {minHeight: variables.menuRowHeight},
        reportActionItem: {flexDirection: 'row', padding: '6px 20px', gap: 12},
        chatItemComposeSecondaryRow: {height: 15, marginBottom: 5, paddingHorizontal: 12},
        unreadIndicatorLine: {flex: 1, height: 1, backgroundColor: theme.iconMenu},
        emojiReactionBubble: {
            height: 24,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 4,
            paddingHorizontal: 8,
            borderRadius: 12,
            backgroundColor: theme.buttonDefaultBG,
            '--edge': '1px',
        },
        receiptCell: {width: variables.receiptCellWidth, height: variables.receiptCellHeight, borderRadius: 6, overflow: 'hidden'},
        dropWrapper: {position: 'absolute', inset: 0, padding: 12},
        textDropZone: {
            ...FontUtils.fontFamily.platform.TLV_NEW_KANSAS_MEDIUM,
            fontSize: variables.fontSizeHeadline,
            lineHeight: variables.lineHeightHeadline,
        },
        renderHTML: {maxWidth: '100%', overflowWrap: 'anywhere'},

        border: {borderWidth: 1, borderStyle: 'solid', borderColor: theme.border},
        borderTop: {borderTopWidth: 1, borderTopStyle: 'solid', borderTopColor: theme.border},
        borderRight: {borderRightWidth: 1, borderRightStyle: 'solid', borderRightColor: theme.border},
        borderBottom: {borderBottomWidth: 1, borderBottomStyle: 'solid', borderBottomColor: theme.border},
        borderLeft: {borderLeftWidth: 1, borderLeftStyle: 'solid', borderLeftColor: theme.border},
        borderRadiusNormal: {borderRadius: variables.componentBorderRadius},
        borderRadiusComponentNormal: {borderRadius: variables.componentBorderRadius},
        borderRadiusComponentLarge: {borderRadius: variables.componentBorderRadiusLarge},
    });
