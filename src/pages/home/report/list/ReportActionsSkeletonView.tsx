/*
 * Draws placeholder rows for a chat. The view settles how many rows it needs and gives each a line
 * count from a repeating pattern; SkeletonViewLines turns that count into a height and a set of
 * bars. Without a given count the view fills the space it has and cuts off what overhangs.
 */
import {SkeletonViewContentLoader} from '@src/components/feedback/SkeletonViewContentLoader';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';

type RowCount = 1 | 2 | 3;

const {AVERAGE_ROW_HEIGHT, HEIGHT_FOR_ROW_COUNT} = CONST.CHAT_SKELETON_VIEW;
/** Lines of the messages, over and over. */
const ROW_COUNTS: readonly RowCount[] = [1, 2, 1, 3];
/**
 * A row takes one width more than its line count, the first being for the bar above the lines.
 * Three lines need all four widths, so a larger RowCount needs another entry here.
 */
const BAR_WIDTHS = ['20%', '100%', '50%', '50%'];

/**
 * Bars begin at y 11 and follow 20 apart: numberOfRows 2 takes three widths and puts them at 11,
 * 31 and 51.
 */
function SkeletonViewLines({numberOfRows, shouldAnimate = true}: {numberOfRows: RowCount; shouldAnimate?: boolean}) {
    const theme = useTheme();
    return (
        <SkeletonViewContentLoader
            animate={shouldAnimate}
            height={HEIGHT_FOR_ROW_COUNT[numberOfRows]}
            backgroundColor={theme.skeletonLHNIn}
            foregroundColor={theme.skeletonLHNOut}
            speed={CONST.TIMING.SKELETON_ANIMATION_SPEED}
        >
            <circle cx={40} cy={26} r={20} />
            {BAR_WIDTHS.slice(0, numberOfRows + 1).map((width, bar) => (
                <rect key={`bar ${String(bar)}`} x={72} y={11 + 20 * bar} width={width} height={8} rx={4} />
            ))}
        </SkeletonViewContentLoader>
    );
}

interface ReportActionsSkeletonViewProps {
    shouldAnimate?: boolean;
    /** How many messages to stand in for; as many as the window holds unless given. */
    possibleVisibleContentItems?: number;
}

/** The shapes of messages that are still on their way. */
export function ReportActionsSkeletonView({shouldAnimate = true, possibleVisibleContentItems = 0}: ReportActionsSkeletonViewProps) {
    const styles = useThemeStyles();
    const {height: windowHeight} = useWindowDimensions();
    // Zero means "not given", since || passes over it. Rounding up leaves no gap at the bottom:
    // were the average height 80, a window 790 high would get 10 rows.
    const count = possibleVisibleContentItems || Math.ceil(windowHeight / AVERAGE_ROW_HEIGHT);
    return (
        <View
            testID="ReportActionsSkeletonView"
            style={[styles.pr5, styles.overflowHidden, !possibleVisibleContentItems && [styles.flex1, {minHeight: 0}]]}
        >
            {Array.from({length: count}, (_, index) => (
                <SkeletonViewLines
                    key={`skeletonViewLines${String(index)}`}
                    numberOfRows={ROW_COUNTS[index % ROW_COUNTS.length] ?? 1}
                    shouldAnimate={shouldAnimate}
                />
            ))}
        </View>
    );
}
