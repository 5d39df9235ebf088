/*
 * Puts a whole form inside a framed pane and, below it, form controls that work without a form. In
 * the pane, the inputs are tied to the form by a shared form key and an inputID, while validation
 * and submission are plain functions handed to the provider. The submitted values are printed
 * under the pane, and one particular merchant name provokes an error after submission. The
 * controls below keep their values in local state, and the magic code dialog refuses whatever is
 * submitted.
 */
import {useState} from 'react';
import {AmountForm, AmountWithoutCurrencyInput} from '@src/components/forms/AmountForm';
import {Button} from '@src/components/controls/Button';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import type {FormErrorsOf, FormValuesOf} from '@src/components/forms/Form';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {InteractiveStepSubHeader} from '@src/components/forms/InteractiveStepSubHeader';
import {MagicCodeInput} from '@src/components/forms/MagicCodeInput';
import {PrevNextButtons} from '@src/components/controls/PrevNextButtons';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {ValidateCodeActionModal} from '@src/components/people/ValidateCodeAction';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearDraftValues, setErrorFields} from '@src/libs/actions/interface/FormActions';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {variables} from '@src/styles';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {GallerySection} from '../types';

/**
 * The key also works as a type: the shapes of the values and of the errors are both derived from
 * it. Provider, inputs, error setter and draft clearing must all use the same key to reach the
 * same form.
 */
const FORM_ID = LODEXKEYS.FORMS.DEBUG_DETAILS_FORM;

/**
 * The value is the code that identifies a choice, the label is what is read. The validation below
 * checks only that some currency is present, not that it is one of these two.
 */
const CURRENCIES = [
    {label: 'Euro', value: 'EUR'},
    {label: 'US dollar', value: 'USD'},
];
const STEPS = ['1', '2', '3', '4'];
const MENU = [{text: 'Duplicate'}, {text: 'Delete'}];

/**
 * Returns an entry for each failing field and an empty object when all is well, because spreading
 * false adds nothing. Number() turns "" and "0" into 0 and "abc" into NaN, all of which count as
 * missing, while "12.50" and "-5" pass. So a merchant, a currency and a ticked box with the amount
 * "0" give just the amount error. Tax and description are not checked and may stay empty.
 */
function validate({merchant, amount, currency, billable}: FormValuesOf<typeof FORM_ID>): FormErrorsOf<typeof FORM_ID> {
    return {
        ...(!merchant && {merchant: 'common.error.fieldRequired'}),
        ...(!Number(amount) && {amount: 'common.error.invalidAmount'}),
        ...(!currency && {currency: 'common.error.pleaseSelectOne'}),
        ...(!billable && {billable: 'common.error.acceptTerms'}),
    };
}

/**
 * The inputID of each wrapper must equal the name that the validation reads, as in "merchant" or
 * "billable"; a renamed input would leave its check looking at a value that is never filled. Tax
 * and description do not ask for a saved draft, the other four inputs do.
 */
function Pane() {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Holds the last submitted values as JSON text. Dropping the draft does not touch it, so the
    // printed text outlives the draft.
    const [submitted, setSubmitted] = useState('');
    const submit = (values: FormValuesOf<typeof FORM_ID>) => {
        // Runs before the merchant is looked at, so the values are printed for a refused
        // submission as well.
        setSubmitted(JSON.stringify(values));
        // Plays the part of an answer from a server: "Closed" is not empty, so it gets through the
        // validation and is refused only here. The comparison is exact, and "closed" would be
        // accepted.
        if (values.merchant === 'Closed') {
            setErrorFields(FORM_ID, {merchant: errorWithMessage('The service knows no such merchant')});
        }
    };
    // The fixed height gives the screen wrapper a bounded box to fill, and the hidden overflow
    // clips its corners to the rounded border. The button and the printed values sit outside the
    // form provider, so they reach the form only through its key.
    return (
        <>
            <View
                style={{
                    height: 680,
                    maxWidth: variables.sideBarWidth,
                    borderWidth: 1,
                    borderColor: theme.border,
                    borderRadius: 12,
                    overflow: 'hidden',
                }}
            >
                <ScreenWrapper testID="FormPane">
                    <HeaderWithBackButton
                        title="New expense"
                        shouldShowBorderBottom={false}
                        threeDotsMenuItems={MENU}
                        onBackButtonPress={() => {}}
                    />
                    <FormProvider
                        formID={FORM_ID}
                        style={styles.ph5}
                        submitButtonText="Create expense"
                        enabledWhenOffline
                        validate={validate}
                        onSubmit={submit}
                    >
                        <View style={styles.gap4}>
                            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="merchant" label="Merchant" shouldSaveDraft />
                            <InputWrapper
                                formID={FORM_ID}
                                InputComponent={AmountForm}
                                inputID="amount"
                                label="Amount"
                                displayAsTextInput
                                shouldSaveDraft
                            />
                            <InputWrapper formID={FORM_ID} InputComponent={AmountWithoutCurrencyInput} inputID="taxAmount" label="Tax" />
                            <InputWrapper
                                formID={FORM_ID}
                                InputComponent={TextInput}
                                inputID="comment"
                                label="Description"
                                autoGrowHeight
                            />
                            <InputWrapper
                                formID={FORM_ID}
                                InputComponent={RadioButtons}
                                inputID="currency"
                                accessibilityLabel="Currency"
                                items={CURRENCIES}
                                shouldSaveDraft
                            />
                            <InputWrapper
                                formID={FORM_ID}
                                InputComponent={CheckboxWithLabel}
                                inputID="billable"
                                label="The client pays for this, whatever happens"
                                shouldSaveDraft
                            />
                        </View>
                    </FormProvider>
                </ScreenWrapper>
            </View>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                <Button small text="Drop the draft" onPress={() => clearDraftValues(FORM_ID)} />
                <Text role="status" style={[styles.flex1, styles.textMicroSupporting]}>
                    {submitted}
                </Text>
            </View>
        </>
    );
}

/**
 * Each piece of state here serves one control, and none of it is shared with the pane above, which
 * has state of its own.
 */
function Forms() {
    const styles = useThemeStyles();
    // Starts with two characters, so the first code field appears partly filled. The second field
    // has a constant value and no change handler, which pins it to its error state.
    const [code, setCode] = useState('12');
    // Typed as a plain string so that the state can also hold "EUR", whatever the type of the
    // constant. The currency button flips between the two: USD becomes EUR, and anything else
    // becomes USD.
    const [currency, setCurrency] = useState<string>(CONST.CURRENCY.USD);
    // The amount form does not own its sign: it asks for a flip or for a reset to positive, and
    // the new value comes back to it as a prop.
    const [isNegative, setIsNegative] = useState(false);
    const [isAsking, setIsAsking] = useState(false);
    // Undefined means that no code has been refused yet. Each submission in the dialog sets the
    // same error without looking at the code, and clearError takes it away. Opening and closing
    // are kept apart in isAsking.
    const [refusals, setRefusals] = useState<Errors>();
    return (
        <>
            <Pane />
            <View style={[styles.gap4, {maxWidth: variables.sideBarWidth}]}>
                <MagicCodeInput autoFocus={false} value={code} onChangeText={setCode} />
                <MagicCodeInput
                    autoFocus={false}
                    accessibilityLabel="Wrong code"
                    value="481516"
                    errorText="validateCodeForm.error.incorrectMagicCode"
                />
                <AmountForm
                    accessibilityLabel="The amount that a screen is about"
                    currency={currency}
                    isNegative={isNegative}
                    allowFlippingAmount
                    toggleNegative={() => setIsNegative(!isNegative)}
                    clearNegative={() => setIsNegative(false)}
                    onCurrencyButtonPress={() => setCurrency(currency === 'USD' ? 'EUR' : 'USD')}
                />
                <InteractiveStepSubHeader stepNames={STEPS} startStepIndex={2} onStepSelected={() => {}} />
                <View style={[styles.flexRow, styles.justifyContentBetween]}>
                    <Button text="Ask for a magic code" onPress={() => setIsAsking(true)} />
                    <PrevNextButtons isPrevButtonDisabled isNextButtonDisabled={false} onPrevious={() => {}} onNext={() => {}} />
                </View>
                <ValidateCodeActionModal
                    isVisible={isAsking}
                    title="Show card details"
                    descriptionPrimary="Enter the magic code that we sent to ilse@harborandpine.studio."
                    validateCodeActionErrorField="cardDetails"
                    validateError={refusals}
                    handleSubmitForm={() => setRefusals(errorWithMessage('validateCodeForm.error.incorrectMagicCode'))}
                    clearError={() => setRefusals(undefined)}
                    sendValidateCode={() => {}}
                    onClose={() => setIsAsking(false)}
                />
            </View>
        </>
    );
}

export const section: GallerySection = {title: 'Forms', place: 25, Content: Forms};
