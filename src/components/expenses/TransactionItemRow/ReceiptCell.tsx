/*
 * Draws a receipt as a small tile and, on larger screens, the whole receipt beside it while the
 * pointer rests there. Entering the tile stores its place in the window, which both turns the
 * preview on and tells it where to stand. Leaving or pressing clears the place, which unmounts the
 * preview and with it the timer that delays it.
 */
import {useEffect, useState} from 'react';
import {View} from '@src/components/controls/View';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {hasEReceipt, hasReceiptSource} from '@src/libs/expenses/TransactionUtils';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionCellProps} from './cells';
import {createPortal} from 'react-dom';

/**
 * Fixed pixels, so the place can be worked out before anything is drawn.
 */
const PREVIEW = {width: 320, height: 420, gap: 12};
/** A pointer that only passes over the table opens nothing. */
const PREVIEW_DELAY = 300;

/** The whole receipt beside its tile, inside the window. */
function HoverReceiptPreview({transaction, tile}: {transaction: Transaction; tile: DOMRect}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const [isDue, setIsDue] = useState(false);
    // A pointer that leaves sooner unmounts this component, and the cleanup then stops the timer.
    useEffect(() => {
        const timer = setTimeout(() => setIsDue(true), PREVIEW_DELAY);
        return () => clearTimeout(timer);
    }, []);
    if (!isDue) {
        return null;
    }
    const {width, height, gap} = PREVIEW;
    // The preview stands to the right if it fits, else to the left. In a window 1200 wide, a tile
    // from 960 to 1000 would need 1332, so the preview goes to 960 - 12 - 320 = 628.
    const left = tile.right + gap + width > window.innerWidth ? tile.left - gap - width : tile.right + gap;
    // Level with the tile but kept off the window's edges: at a height of 800, a tile at 600 gives
    // 368. In a window too low for the preview the upper gap wins.
    const top = Math.max(gap, Math.min(tile.top, window.innerHeight - height - gap));
    const frame = {
        borderRadius: variables.componentBorderRadiusCard,
        boxShadow: theme.elevation.floating,
        border: `1px solid ${theme.border}`,
    };
    // Drawn in the body so that no scrolling or clipping ancestor cuts it off. It ignores the
    // pointer, or it could come between the pointer and what lies beneath.
    return createPortal(
        <View
            aria-hidden
            testID="HoverReceiptPreview"
            style={[styles.overflowHidden, frame, {position: 'fixed', left, top, width, height, zIndex: 10000, pointerEvents: 'none'}]}
        >
            <ReceiptImage transaction={transaction} size="whole" />
        </View>,
        document.body,
    );
}

/** A small picture of the receipt, which grows under the pointer. */
export function ReceiptCell({
    transactionItem,
    isSelected = false,
    style,
}: TransactionCellProps & {isSelected?: boolean; style?: StyleProp}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [tile, setTile] = useState<DOMRect>();
    // Without a receipt there is nothing to enlarge, though the tile itself is still drawn.
    const hasPreview = !isSmallScreenWidth && (hasReceiptSource(transactionItem) || hasEReceipt(transactionItem));
    // A press closes the preview, and it stays closed until the pointer enters the tile anew.
    return (
        <View
            aria-hidden
            style={[styles.receiptCell, styles.flexShrink0, style]}
            onMouseEnter={(event) => setTile(event.currentTarget.getBoundingClientRect())}
            onMouseLeave={() => setTile(undefined)}
            onMouseDown={() => setTile(undefined)}
        >
            <ReceiptImage
                transaction={transactionItem}
                size="icon"
                style={{backgroundColor: isSelected ? theme.buttonHoveredBG : theme.border}}
            />
            {hasPreview && !!tile && <HoverReceiptPreview transaction={transactionItem} tile={tile} />}
        </View>
    );
}
