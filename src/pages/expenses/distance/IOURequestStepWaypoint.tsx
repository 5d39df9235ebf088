/*
 * Edits, adds or removes a single stop, which the page index in the route points to. An address
 * picked from the suggestions is saved at once, while typed text goes through a submit that
 * decides whether to leave, remove, save or complain. The changes go to the stored transaction, to
 * the draft or to the saved expense depending on the kind of edit, and each of them ends by going
 * back. When a saved expense is edited, a backup of it must already exist.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {StepScreenWrapper, withFullTransactionOrNotFound, withWritableReportOrNotFound} from '@src/components/expenses/steps';
import type {StepProps} from '@src/components/expenses/steps';
import {AddressSearch} from '@src/components/forms/AddressSearch';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLocationBias} from '@src/hooks/expenses/useLocationBias';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {removeWaypoint, saveWaypoint} from '@src/libs/actions/expenses/distance';
import {rand64} from '@src/libs/basics/NumberUtils';
import {getSortedWaypoints} from '@src/libs/expenses/TransactionUtils';
import type {Waypoint} from '@src/types/lodex/expenses/Transaction';
import {useDistanceStep} from './useDistanceStep';

/** The address of one stop. Offline it is taken as typed, and found when the expense arrives. */
function IOURequestStepWaypoint(props: StepProps) {
    const {
        route: {params},
        transaction,
    } = props;
    const {transactionID, pageIndex = ''} = params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {ask} = useConfirmModal();
    const {isEditing, isRefused, goBack} = useDistanceStep(props);
    const [recent = []] = useLodex(LODEXKEYS.NVP_RECENT_WAYPOINTS);
    const [backup] = useLodex(`${LODEXKEYS.DARUZUZION.TRANSACTION_BACKUP}${transactionID}`);
    const locationBias = useLocationBias(transaction?.comment?.waypoints);
    // Undefined until the user types, so that the field shows the stored address. A cleared field
    // is an empty string and stays cleared.
    const [typed, setTyped] = useState<string>();
    const [isWrong, setIsWrong] = useState(false);
    const stops = getSortedWaypoints(transaction?.comment?.waypoints);
    // "2" gives 2, while an empty index, "-1" or "1a" gives Infinity. That finds no stop and lies
    // beyond any list length, so the page counts as lost once the transaction is there.
    const index = /^\d+$/.test(pageIndex) ? Number(pageIndex) : Infinity;
    const stop = stops[index];
    const text = typed ?? stop?.address ?? '';

    // Only the place itself is taken over from the argument. An existing stop keeps its key, so
    // its row in the list remains the same row with a new address; a new stop gets a random one.
    const save = ({name, address, lat, lng}: Waypoint) => {
        const waypoint = {name, address, lat, lng, keyForList: stop?.keyForList ?? rand64()};
        saveWaypoint({transactionID, index, waypoint, isDraft: !isEditing, recentWaypointsList: recent});
        goBack();
    };
    const remove = () => {
        void removeWaypoint(transaction, pageIndex, !isEditing);
        goBack();
    };
    const submit = () => {
        // Four outcomes, in this order. Text equal to the stored address apart from outer spaces
        // just goes back, and so does a new stop left blank. An emptied address removes the stop
        // without the question that the button asks. Offline, the text is saved without
        // coordinates. Online, typed text alone isn't enough and the user is told to pick a
        // suggestion.
        const address = text.trim();
        if (address === (stop?.address ?? '')) {
            goBack();
        } else if (!address) {
            remove();
        } else if (isOffline) {
            save({address});
        } else {
            setIsWrong(true);
        }
    };
    // The stop is removed only if the dialog is confirmed; closing it leaves everything as it was.
    const askToRemove = async () => {
        if (
            await ask({
                title: translate('distance.deleteWaypoint'),
                prompt: translate('distance.deleteWaypointConfirmation'),
                confirmText: translate('common.delete'),
                danger: true,
            })
        ) {
            remove();
        }
    };
    // Without its backup, a saved expense would keep a stop that the service never hears of
    const isLost = isRefused || (!!transaction && index > stops.length) || (isEditing && !backup);
    // Recent places are offered only with an address and both coordinates, and the test against
    // undefined lets a latitude or longitude of 0 through. The delete button needs an existing
    // stop and more than two in all, so that using it leaves at least two.
    return (
        <StepScreenWrapper
            testID="IOURequestStepWaypoint"
            headerTitle={translate(index === 0 ? 'distance.waypointDescription.start' : 'distance.waypointDescription.stop')}
            onBackButtonPress={goBack}
            shouldShowWrapper
            shouldShowNotFoundPage={isLost}
        >
            <View style={[styles.flex1, styles.ph5]}>
                <AddressSearch
                    autoFocus
                    inputID="waypoint"
                    label={translate('distance.address')}
                    value={text}
                    errorText={isWrong ? translate('distance.error.selectSuggestedAddress') : undefined}
                    locationBias={locationBias}
                    canUseCurrentLocation
                    recentPlaces={recent.flatMap(({name = '', address, lat, lng}) =>
                        address && lat !== undefined && lng !== undefined ? {name, address, lat, lng} : [],
                    )}
                    onInputChange={(value, part) => {
                        // Only plain text for the field as a whole counts as typing. Values
                        // reported for a part of the address are ignored here, since a picked
                        // place arrives through onSelect.
                        if (!part && typeof value === 'string') {
                            setTyped(value);
                            setIsWrong(false);
                        }
                    }}
                    onSelect={save}
                    onSubmitEditing={submit}
                />
            </View>
            <View style={[styles.p5, styles.gap2]}>
                {!!stop && stops.length > 2 && (
                    <Button large icon={icons.trashcan} text={translate('distance.deleteWaypoint')} onPress={() => void askToRemove()} />
                )}
                <Button success large text={translate('common.save')} onPress={submit} />
            </View>
        </StepScreenWrapper>
    );
}

export default withWritableReportOrNotFound(withFullTransactionOrNotFound(IOURequestStepWaypoint), true);
