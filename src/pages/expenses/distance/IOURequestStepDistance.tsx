/*
 * Lets the user order the stops of a drive, see the route and its price, and go on or save. Each
 * change is written straight to the stored transaction, so a backup is made when an existing
 * expense is edited or when the step is opened with a way back. On leaving, the backup is either
 * dropped, if the changes were submitted, or put back. The route is fetched from the stored stops,
 * and its errors and loading state come back through the same transaction. Submitting is held up
 * until the stops are valid and the route has settled.
 */
import {isEqual} from 'es-toolkit';
import {use, useEffect, useEffectEvent, useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {ConfirmedRoute} from '@src/components/expenses/map/ConfirmedRoute';
import {StepScreenWrapper, withFullTransactionOrNotFound, withWritableReportOrNotFound} from '@src/components/expenses/steps';
import type {StepProps} from '@src/components/expenses/steps';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {DraggableList} from '@src/components/media/DragAndDrop';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useFetchRoute} from '@src/hooks/expenses/useFetchRoute';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {updateWaypoints} from '@src/libs/actions/expenses/distance';
import {resetSplitShares} from '@src/libs/actions/expenses/draft';
import {updateMoneyRequestDistance} from '@src/libs/actions/expenses/edit';
import {goToNextStep} from '@src/libs/actions/expenses/flow';
import {
    createBackupTransaction,
    removeBackupTransaction,
    restoreOriginalTransactionFromBackup,
} from '@src/libs/actions/expenses/TransactionDraftActions';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {getSortedWaypoints, getValidWaypoints, MAX_WAYPOINTS, waypointHasValidAddress} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import type {Transaction, Waypoint} from '@src/types/lodex/expenses/Transaction';
import {DistancePrice} from './DistancePrice';
import {DistanceRequestRenderItem} from './DistanceRequestRenderItem';
import {useDistanceStep} from './useDistanceStep';

const {STATE} = CONST.TRANSACTION;

/** Why the stops make no route, if they don't. */
function getStopsError(stops: readonly Waypoint[], validCount: number) {
    if (validCount < 2) {
        return 'iou.error.atLeastTwoDifferentWaypoints';
    }
    return stops.filter(waypointHasValidAddress).length > validCount ? 'iou.error.duplicateWaypointsErrorMessage' : undefined;
}

/**
 * Reduces the stops to what defines the route. Names and list keys are left out, so a difference
 * in those alone doesn't count as an edit when the backup is compared with the current stops.
 */
const listAddresses = (transaction: Transaction | undefined) =>
    Object.values(getValidWaypoints(transaction?.comment?.waypoints)).map(({address, lat, lng}) => ({address, lat, lng}));

/** The stops of a drive with their map. They are changed in place, and put back when an edit is left without saving. */
function IOURequestStepDistance(props: StepProps) {
    const {
        route: {params},
        report,
        transaction,
        isTab = false,
    } = props;
    const {action, iouType, transactionID, reportID, backTo} = params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isEditing, isRefused, rate, goBack} = useDistanceStep(props);
    const [backup] = useLodex(`${LODEXKEYS.DARUZUZION.TRANSACTION_BACKUP}${transactionID}`);
    const [tries, setTries] = useState(0);
    // Says that the changes were submitted. It is a ref because the cleanup has to see the new
    // value without waiting for another render, so it must be set before the screen is left.
    const isKept = useRef(false);
    const waypoints = transaction?.comment?.waypoints;
    const {validatedWaypoints} = useFetchRoute(isRefused ? undefined : transaction, waypoints, isEditing ? STATE.CURRENT : STATE.DRAFT);

    // A new draft opened without backTo needs no backup, since there is no earlier state to return
    // to. Before the transaction has loaded there is nothing to copy.
    const needsBackup = (isEditing || !!backTo) && !!transaction && !isRefused;
    // An effect event reads the current transaction without making it a dependency of the effect.
    // As a dependency, each moved stop would run the cleanup and undo the change just made.
    const keepBackup = useEffectEvent(() => void createBackupTransaction(transaction, !isEditing));
    const finishEdit = useEffectEvent(() => {
        // An expense that was deleted meanwhile must not come back
        if (isKept.current || !transaction) {
            removeBackupTransaction(transactionID);
        } else {
            void restoreOriginalTransactionFromBackup(transactionID, !isEditing);
        }
    });
    // Not only once the pane has gone: by then the step may be open again
    const isLeaving = use(LeavingContext);
    // The cleanup runs when the step unmounts, when it starts to leave, or when needsBackup turns
    // false. The last happens if the expense disappears while the step is open, and finishEdit
    // then finds no transaction and drops the backup.
    useEffect(() => {
        if (!needsBackup || isLeaving) {
            return undefined;
        }
        keepBackup();
        return () => finishEdit();
    }, [needsBackup, isLeaving]);

    // The list needs a stable key for each row. Stops without a stored key get one from their
    // position.
    const stops = getSortedWaypoints(waypoints).map((stop, index) => ({...stop, keyForList: stop.keyForList ?? `waypoint${index}`}));
    const stopsError = getStopsError(stops, Object.keys(validatedWaypoints).length);
    // The last message that isn't empty wins, and cleared entries are passed over.
    const routeError = Object.values(transaction?.errorFields?.route ?? {}).findLast(Boolean) ?? undefined;
    // Offline, or with stops that make no route, no answer is to be waited for. Without these two
    // conditions the button could go on spinning and submit would keep returning early.
    const isLoadingRoute = !!transaction?.comment?.isLoading && !isOffline && !stopsError;
    const openStop = (index: number) =>
        Navigation.navigate(
            ROUTES.MONEY_REQUEST_STEP_WAYPOINT.getRoute(action, iouType, transactionID, reportID, index, Navigation.getActiveRoute()),
        );
    // The keys are dealt out anew from the dropped order: for [B, A] the result is waypoint0: B
    // and waypoint1: A.
    const reorder = ({data}: {data: Waypoint[]}) =>
        void updateWaypoints(transactionID, Object.fromEntries(data.map((stop, index) => [`waypoint${index}`, stop])), !isEditing);

    const submit = () => {
        // Counted even if the submit fails. The first try reveals the stops error, and as the
        // count is the key of the message, each further try mounts it afresh, even with the same
        // text.
        setTries(tries + 1);
        if (stopsError || routeError || isLoadingRoute) {
            return;
        }
        if (!isEditing) {
            isKept.current = true;
            resetSplitShares(transaction);
            void goToNextStep({params, report, transaction});
            return;
        }
        // Unchanged stops send nothing. isKept then stays false, so the cleanup puts the backup
        // back, which drops leftovers such as an emptied row.
        if (!isEqual(listAddresses(backup), listAddresses(transaction))) {
            isKept.current = true;
            // The routes are sent only if they differ from those in the backup. The backup goes
            // along because the stored transaction already holds the new stops, so the old ones
            // can't be read from it.
            updateMoneyRequestDistance({
                transactionID,
                transactionThreadReportID: reportID,
                waypoints: getValidWaypoints(waypoints, true),
                routes: isEqual(backup?.routes, transaction?.routes) ? undefined : transaction?.routes,
                transactionBackup: backup,
            });
        }
        goBack();
    };

    // The length test matters because every() is true for an empty list. A row that is still blank
    // has to be filled before another can be added, and the new stop is opened at the index just
    // past the last one.
    const canAddStop = stops.length < MAX_WAYPOINTS && stops.length > 0 && stops.every(waypointHasValidAddress);
    // With a stops error the price gets 0 meters, so no amount from an earlier route stays on
    // show. A route error is shown at once, unlike the stops error, which waits for the first try.
    return (
        <StepScreenWrapper
            testID="IOURequestStepDistance"
            headerTitle={translate('common.distance')}
            onBackButtonPress={goBack}
            shouldShowWrapper={!isTab}
            shouldShowNotFoundPage={isRefused}
        >
            <DraggableList
                data={stops}
                keyExtractor={({keyForList}) => keyForList}
                onDragEnd={reorder}
                renderItem={({item, getIndex, isActive}) => (
                    <DistanceRequestRenderItem
                        waypoint={item}
                        index={getIndex()}
                        count={stops.length}
                        isActive={isActive}
                        onPress={openStop}
                    />
                )}
                ListFooterComponent={
                    <View style={[styles.ph5, styles.pt2, styles.gap4]}>
                        {canAddStop && (
                            <Button
                                small
                                icon={icons.plus}
                                text={translate('distance.addStop')}
                                style={[styles.alignSelfStart, styles.ml15]}
                                onPress={() => openStop(stops.length)}
                            />
                        )}
                        <View style={{height: variables.mapHeight}}>
                            <ConfirmedRoute transaction={transaction} interactive shouldExplainPending />
                        </View>
                        <DistancePrice
                            meters={stopsError ? 0 : DistanceRequestUtils.getDistanceInMeters(transaction, rate.unit)}
                            rate={rate}
                        />
                    </View>
                }
            />
            <View style={[styles.p5, styles.pt3, styles.gap3]}>
                <FormHelpMessage key={tries} isAnswer message={(tries > 0 && stopsError) || routeError} />
                <Button
                    success
                    large
                    pressOnEnter
                    isLoading={isLoadingRoute}
                    text={translate(isEditing || backTo ? 'common.save' : 'common.next')}
                    onPress={submit}
                />
            </View>
        </StepScreenWrapper>
    );
}

export default withWritableReportOrNotFound(withFullTransactionOrNotFound(IOURequestStepDistance), true);
