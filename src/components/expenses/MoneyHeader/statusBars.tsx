/*
 * Draws the narrow strip that tells where an expense or a report stands: an icon beside a line of
 * text. The exported bars differ in how they choose the icon and the text, and they hand both to
 * MoneyRequestHeaderStatusBar, which lays them out and has them read aloud on arrival. For an
 * expense, the status either takes a branch of its own, when its text depends on other data, or is
 * looked up in a table of icon names and translation keys. The skeleton stands in for a bar whose
 * text is still to come and keeps its place in the layout.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {SkeletonViewContentLoader} from '@src/components/feedback/SkeletonViewContentLoader';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import type {ExpenseStatus} from '@src/libs/expenses/getExpenseStatus';
import {getNextStepHtml} from '@src/libs/expenses/NextStepBuilder';
import {announceOnArrival} from '@src/libs/platform/announce';
import {getDisplayNameForParticipant, isProcessingReport} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportNextStep} from '@src/types/lodex/reports/ReportNextStep';
import {BrokenConnectionDescription} from '@src/components/expenses/violations/BrokenConnectionDescription';

/**
 * The text to announce is read from the rendered element and not from `description`, since that
 * may be a component whose words exist only once it has been drawn.
 */
function MoneyRequestHeaderStatusBar({icon, description}: {icon: ImageAsset; description: ReactNode}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const bar = useRef<HTMLDivElement>(null);
    const isFocused = useIsScreenFocused();
    // A status that comes together with its text goes unheard, and only its changes are said
    const announceText = useEffectEvent(() => (isFocused ? announceOnArrival(bar.current?.textContent ?? '') : undefined));
    // This runs once per mount, after the text is in the DOM. Being an effect event,
    // `announceText` needs no place in the dependencies. A bar that mounts while its screen is out
    // of focus gets no announcement later when focus comes. The cleanup then gets undefined, which
    // clearTimeout ignores; otherwise it cancels an announcement still waiting when the bar goes
    // away.
    useEffect(() => {
        const timer = announceText();
        return () => clearTimeout(timer);
    }, []);
    return (
        <View ref={bar} role="status" style={[styles.flexRow, styles.gap2, styles.w100, styles.overflowHidden]}>
            <Icon src={icon} small fill={theme.icon} />
            <View style={[styles.flex1, {minWidth: 0}]}>
                <Text style={styles.textLabelSupporting}>{description}</Text>
            </View>
        </View>
    );
}

/** Whose turn it is, and to do what. */
export function MoneyReportHeaderStatusBar({nextStep}: {nextStep: ReportNextStep}) {
    const styles = useThemeStyles();
    // Two icon names from the data are let through, and whatever else it holds, even nothing,
    // becomes the hourglass, so the lookup in `icons` gets one of three known names.
    const icon = nextStep.icon === 'checkmark' || nextStep.icon === 'stopwatch' ? nextStep.icon : 'hourglass';
    const consult = useRule();
    return (
        <MoneyRequestHeaderStatusBar
            icon={icons[icon]}
            description={<RenderHTML html={consult(() => getNextStepHtml(nextStep))} style={styles.textLabelSupporting} />}
        />
    );
}

/** Why whoever pays can only say that they have. */
export function LostPayeeStatusBar({accountID}: {accountID: number | undefined}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const name = consult(() => getDisplayNameForParticipant({accountID}));
    return <MoneyRequestHeaderStatusBar icon={icons.info} description={translate('iou.payeeClosedAccount', {name})} />;
}

/**
 * The negative margin takes 12 of the 28 units of height back, which leaves 16 in the layout. Both
 * shapes start at y 12 to make up for that shift. The first is 16 wide and the second starts at
 * 24, so 8 lie between them, as between an icon and its text. Change the margin, the height and
 * the y values together.
 */
export function MoneyReportHeaderStatusBarSkeleton() {
    const theme = useTheme();
    // It takes the room of one line, so that nothing moves when the line comes.
    return (
        <SkeletonViewContentLoader
            height={28}
            style={{marginTop: -12}}
            backgroundColor={theme.skeletonLHNIn}
            foregroundColor={theme.skeletonLHNOut}
        >
            <rect x={0} y={12} width={16} height={8} rx={4} />
            <rect x={24} y={12} width={120} height={8} rx={4} />
        </SkeletonViewContentLoader>
    );
}

/**
 * Holds the statuses whose text needs no data. `as const` keeps the names and keys as literals, so
 * they can index `icons` and go to `translate` with their types checked. A status added to
 * ExpenseStatus needs a row here or a branch in ExpenseStatusBar, or else taking its pair apart
 * fails at run time.
 */
const STATUSES = {
    rejected: ['hourglass', 'iou.reject.rejectedStatus'],
    bookingPending: ['hourglass', 'iou.bookingPendingDescription'],
    bookingArchived: ['box', 'iou.bookingArchivedDescription'],
    held: ['stopwatch', 'iou.expenseOnHold'],
    allHeld: ['stopwatch', 'iou.expensesOnHold'],
    pendingMatch: ['hourglass', 'iou.pendingMatchWithCreditCardDescription'],
    pendingCard: ['credit-card-hourglass', 'iou.transactionPendingDescription'],
    scanning: ['receipt-scan', 'iou.receiptScanInProgressDescription'],
} as const;

interface ExpenseStatusBarProps {
    status: ExpenseStatus;
    transactionID: string | undefined;
    report: Report | undefined;
    policy: Policy | undefined;
}

/**
 * The rest of the props, `expense`, goes whole to BrokenConnectionDescription, so a prop added to
 * the interface reaches that component too.
 */
export function ExpenseStatusBar({status, ...expense}: ExpenseStatusBarProps) {
    const {translate} = useLocalize();
    if (status === 'brokenConnection') {
        return <MoneyRequestHeaderStatusBar icon={icons.hourglass} description={<BrokenConnectionDescription {...expense} />} />;
    }
    if (status === 'duplicates') {
        return (
            <MoneyRequestHeaderStatusBar
                icon={icons.flag}
                description={translate('iou.duplicateTransaction', {isSubmitted: isProcessingReport(expense.report)})}
            />
        );
    }
    // Both special statuses have returned by now, so the type has narrowed to the keys of the
    // table. For example, 'held' gives the stopwatch and the text of 'iou.expenseOnHold'.
    const [icon, text] = STATUSES[status];
    return <MoneyRequestHeaderStatusBar icon={icons[icon]} description={translate(text)} />;
}
