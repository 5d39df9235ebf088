/*
 * Takes a distance as a typed number, prices it while it is being typed, and stores it on submit.
 * The field shows the typed text once there is some and the stored quantity until then. As a tab,
 * the step also picks up text typed earlier that had not been stored. A submit either updates the
 * existing expense and goes back, or writes to the draft and moves to the next step.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {StepScreenWrapper, withFullTransactionOrNotFound, withWritableReportOrNotFound} from '@src/components/expenses/steps';
import type {StepProps} from '@src/components/expenses/steps';
import {NumberWithSymbolForm} from '@src/components/forms/AmountForm';
import CONST from '@src/constants/CONST';
import {useUnstoredEntry} from '@src/hooks/expenses/useUnstoredEntry';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {setMoneyRequestDistance} from '@src/libs/actions/expenses/draft';
import {updateMoneyRequestDistance} from '@src/libs/actions/expenses/edit';
import {goToNextStep} from '@src/libs/actions/expenses/flow';
import {roundToTwoDecimalPlaces} from '@src/libs/basics/NumberUtils';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {forgetUnstoredDraft, NEW_AMOUNT, readUnstoredDraft} from '@src/libs/store/unstoredDrafts';
import {DistancePrice} from './DistancePrice';
import {useDistanceStep} from './useDistanceStep';

/** A distance that is typed in place of a route. */
function IOURequestStepDistanceManual(props: StepProps) {
    const {
        route: {params},
        report,
        transaction,
        isTab = false,
    } = props;
    const {transactionID, reportID, backTo} = params;
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isEditing, isRefused, expense, unit, rate, goBack} = useDistanceStep(props);
    const stored = expense?.comment?.customUnit?.quantity;
    // A quantity of 0 or none at all gives an empty field and not a "0" that has to be deleted
    // first.
    const storedText = stored ? String(stored) : '';
    // Undefined means untouched, so the field follows the stored value. An empty string means the
    // user cleared the field, and it stays empty because ?? passes over undefined and null only.
    const [typed, setTyped] = useState(() => (isTab ? readUnstoredDraft(NEW_AMOUNT) : undefined));
    const [isWrong, setIsWrong] = useState(false);
    const text = typed ?? storedText;
    useUnstoredEntry(isTab ? NEW_AMOUNT : undefined, text, storedText);
    // Text that isn't a number, such as a lone ".", becomes 0 and is refused on submit. "12.346"
    // becomes 12.35, and this rounded number is what gets priced, compared and stored.
    const distance = roundToTwoDecimalPlaces(Number(text) || 0);
    const meters = DistanceRequestUtils.convertToDistanceInMeters(distance, unit);
    // The limit is on the amount and not on the distance, so a high rate reaches it sooner. With
    // no rate known, 1 stands in so that the check still has an amount to test. Reaching the limit
    // exactly is already too far.
    const isTooFar =
        consult(() => DistanceRequestUtils.getDistanceRequestAmount(meters, rate.unit, rate.rate ?? 1, rate.currency)) >=
        100 * 10 ** CONST.IOU.AMOUNT_MAX_LENGTH;

    const submit = () => {
        // The error is only raised here, and typing clears it again, so a half-typed number isn't
        // marked as wrong.
        if (distance <= 0 || isTooFar) {
            setIsWrong(true);
        } else if (isEditing) {
            // Saving the same number sends no update and just goes back. The comparison uses the
            // rounded distance, so "5.0" equals a stored 5.
            if (distance !== stored) {
                updateMoneyRequestDistance({transactionID, transactionThreadReportID: reportID, distance});
            }
            goBack();
        } else {
            // The kept text is dropped once the number goes into the draft; otherwise it could be
            // read back the next time the tab opens and hide the stored distance.
            forgetUnstoredDraft(NEW_AMOUNT);
            setMoneyRequestDistance(transactionID, distance, true, unit);
            // A later step may change the distance while this one waits under it.
            setTyped(undefined);
            void goToNextStep({params, report, transaction});
        }
    };
    // When the amount is too high the price line gets 0 meters and stays blank, while the typed
    // number remains in the field to be corrected.
    return (
        <StepScreenWrapper
            testID="IOURequestStepDistanceManual"
            headerTitle={translate('common.distance')}
            onBackButtonPress={goBack}
            shouldShowWrapper={!isTab}
            shouldShowNotFoundPage={isRefused}
        >
            <View style={[styles.flex1, styles.p5]}>
                <NumberWithSymbolForm
                    autoFocus
                    accessibilityLabel={translate('common.distance')}
                    value={text}
                    onInputChange={(next) => {
                        setTyped(next);
                        setIsWrong(false);
                    }}
                    symbol={unit}
                    symbolTextStyle={[styles.ml2, {color: theme.textSupporting}]}
                    symbolPosition={CONST.TEXT_INPUT_SYMBOL_POSITION.SUFFIX}
                    isSymbolPressable={false}
                    decimals={CONST.DISTANCE_DECIMAL_PLACES}
                    maxLength={CONST.IOU.DISTANCE_REQUEST_AMOUNT_MAX_LENGTH}
                    errorText={isWrong ? translate('iou.error.invalidDistance') : ''}
                    autoGrow
                    hideFocusedState
                    shouldShowBigNumberPad
                    footer={
                        <>
                            <DistancePrice meters={isTooFar ? 0 : meters} rate={rate} />
                            <Button
                                success
                                large
                                pressOnEnter
                                text={translate(isEditing || backTo ? 'common.save' : 'common.next')}
                                onPress={submit}
                            />
                        </>
                    }
                />
            </View>
        </StepScreenWrapper>
    );
}

export default withWritableReportOrNotFound(withFullTransactionOrNotFound(IOURequestStepDistanceManual), true);
