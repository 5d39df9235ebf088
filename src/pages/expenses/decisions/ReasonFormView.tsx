/*
 * Shows a form with a single reason field, worded for holding or for rejecting, and hands the
 * finished text to its caller. A submit first passes the check for an empty reason, then the check
 * whether the action is still allowed, and only then reaches the caller's handler. Errors are
 * filed under the form's ID and not in this component, so they are cleared when the form opens.
 */
import {useEffect} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {DiscardTypedConfirmation} from '@src/components/forms/DiscardTypedConfirmation';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearErrorFields, clearErrors, setErrors} from '@src/libs/actions/interface/FormActions';
import Navigation from '@src/libs/Navigation/Navigation';

const {MONEY_REQUEST_HOLD_FORM, MONEY_REQUEST_REJECT_FORM} = LODEXKEYS.FORMS;

interface ReasonFormViewProps {
    kind: 'hold' | 'reject';
    /**
     * Used by the header's back button only. Where to go after a submit is up to onSubmit.
     */
    backTo: string | undefined;
    transactionIDs: readonly string[];
    /** False once the expense has changed so that this can't be done any more. */
    isStillAllowed: boolean;
    /**
     * Gets a trimmed reason that isn't empty, and is called only while isStillAllowed is true. It
     * has to leave the screen itself.
     */
    onSubmit: (reason: string) => void;
}

/** Asks why expenses are held or rejected. */
export function ReasonFormView({kind, backTo, transactionIDs, isStillAllowed, onSubmit}: ReasonFormViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Only the hold texts take the count, so that they can speak of one expense or of several.
    const count = transactionIDs.length;
    const {formID, title, explanation, label} =
        kind === 'hold'
            ? {
                  formID: MONEY_REQUEST_HOLD_FORM,
                  title: translate('iou.holdExpense', {count}),
                  explanation: translate('iou.explainHold', {count}),
                  label: translate('iou.reason'),
              }
            : {
                  formID: MONEY_REQUEST_REJECT_FORM,
                  title: translate('iou.reject.reasonPageTitle'),
                  explanation: translate('iou.reject.reasonPageDescription'),
                  label: translate('iou.reject.rejectReason'),
              };
    // Without this, a message from an earlier visit, such as the one set below when the expense
    // has changed, could greet the user on a fresh form.
    useEffect(() => {
        clearErrors(formID);
        clearErrorFields(formID);
    }, [formID]);

    // The check and the submit both trim: "  No receipt " arrives as "No receipt", while three
    // spaces count as empty and give the required-field error. Whether the action is still allowed
    // is tested at the moment of submitting, so a change made while the user types is noticed and
    // the typed text stays in place.
    return (
        <ScreenWrapper testID="ReasonFormView" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={title} onBackButtonPress={() => Navigation.goBack(backTo)} />
            <FormProvider
                formID={formID}
                style={styles.ph5}
                submitButtonText={title}
                enabledWhenOffline
                shouldReturnRefused
                recordIDs={transactionIDs}
                shouldHideFixErrorsAlert
                addBottomSafeAreaPadding
                validate={({comment}) => (comment.trim() ? {} : {comment: translate('common.error.fieldRequired')})}
                onSubmit={({comment}) =>
                    isStillAllowed
                        ? onSubmit(comment.trim())
                        : setErrors(formID, {reportModified: translate('common.error.requestModified')})
                }
            >
                <Text style={styles.mb4}>{explanation}</Text>
                <InputWrapper
                    formID={formID}
                    InputComponent={TextInput}
                    inputID="comment"
                    autoFocus
                    label={label}
                    accessibilityLabel={label}
                />
                <DiscardTypedConfirmation />
            </FormProvider>
        </ScreenWrapper>
    );
}
