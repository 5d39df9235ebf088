/*
 * Picks what stands at one end of the list, in a fixed order: first an error with a retry button,
 * then skeleton rows at the oldest end or a spinner at the newest, otherwise nothing. The loading
 * flags come from the caller, and only the retry is remembered here. It starts with a press and
 * ends when a change in the flags leaves both off.
 */
import {useState} from 'react';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {ReportActionsSkeletonView} from './ReportActionsSkeletonView';

interface ListBoundaryLoaderProps {
    /** The header is the newest end of the list, the footer the oldest. */
    type: ValueOf<typeof CONST.LIST_COMPONENTS>;
    isLoadingOlderReportActions?: boolean;
    isLoadingInitialReportActions?: boolean;
    /** The kind of the oldest entry that is loaded. */
    lastReportActionName?: string;
    isLoadingNewerReportActions?: boolean;
    hasError?: boolean;
    onRetry?: () => void;
}

/** What stands at an end of the list while there may be more behind it. */
export function ListBoundaryLoader({
    type,
    isLoadingOlderReportActions = false,
    isLoadingInitialReportActions = false,
    lastReportActionName = '',
    isLoadingNewerReportActions = false,
    hasError = false,
    onRetry,
}: ListBoundaryLoaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [isRetrying, setIsRetrying] = useState(false);
    // Joins both flags into one value, such as "true false", so that a change in either shows up
    // in a single comparison.
    const loading = `${String(isLoadingOlderReportActions)} ${String(isLoadingNewerReportActions)}`;
    const [lastLoading, setLastLoading] = useState(loading);
    // State is set while rendering, which React allows if a condition stops it from repeating.
    // Storing the new value in lastLoading does that: the next pass finds both equal.
    if (loading !== lastLoading) {
        setLastLoading(loading);
        // After a press the flags might go from "false false" to "true false" and back. The first
        // change keeps isRetrying, the second clears it. The press itself changes neither flag, so
        // the button stays busy until loading has begun.
        if (!isLoadingOlderReportActions && !isLoadingNewerReportActions) {
            setIsRetrying(false);
        }
    }

    // isRetrying keeps the message and its busy button in place even if the error is cleared as
    // soon as the retry starts.
    if (hasError || isRetrying) {
        return (
            <View role="alert" style={[styles.alignItemsCenter, styles.gap2, styles.p4]}>
                <Text style={styles.textLabelSupporting}>{translate('listBoundary.errorMessage')}</Text>
                {!isOffline && (
                    <Button
                        small
                        text={translate('listBoundary.tryAgain')}
                        isLoading={isRetrying}
                        onPress={() => {
                            setIsRetrying(true);
                            onRetry?.();
                        }}
                    />
                )}
            </View>
        );
    }
    if (type === CONST.LIST_COMPONENTS.FOOTER) {
        // A CREATED entry at the oldest end means that the history is complete. With a comment
        // there instead, being offline shows the skeleton; with CREATED it shows nothing. An empty
        // list passes no name and so counts as incomplete.
        const isHistoryMissing = lastReportActionName !== CONST.REPORT.ACTIONS.TYPE.CREATED && (isLoadingInitialReportActions || isOffline);
        return isLoadingOlderReportActions || isHistoryMissing ? <ReportActionsSkeletonView possibleVisibleContentItems={3} /> : null;
    }
    return isLoadingNewerReportActions ? (
        <View style={[styles.alignItemsCenter, styles.p4]}>
            <ActivityIndicator size={CONST.ACTIVITY_INDICATOR_SIZE.SMALL} />
        </View>
    ) : null;
}
