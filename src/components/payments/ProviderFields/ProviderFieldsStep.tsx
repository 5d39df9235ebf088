/*
 * Turns a list of field descriptions from the payment provider into one form step. For each field
 * the first matching case picks the input: radio buttons for a lone choice, address search, pick
 * list or plain text. The same list drives the validation, through getProviderAnswerError, so
 * inputs and rules can't drift apart. Earlier answers and the provider's defaults fill the inputs
 * at the start.
 */
import type {ReactNode} from 'react';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {AddressSearch} from '@src/components/forms/AddressSearch';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import {PickListRow} from '@src/components/forms/StepForms';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {useStepButtonText} from '@src/components/forms/StepForms/useStepButtonText';
import CONST from '@src/constants/CONST';
import type LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {CorpayFormField} from '@src/types/lodex/payments/Corpay';
import {useRule} from '@src/hooks/useRule';
import {getAddressInputs, getProviderAnswerError, getProviderChoices} from './answers';

/**
 * The wider type lets includes take any field ID, where a list of literals would accept just its
 * own members.
 */
const ADDRESS_LINES: readonly string[] = CONST.CORPAY_FIELDS.SPECIAL_LIST_ADDRESS_KEYS;

/**
 * The inputs are typed for this form. The ID of the other one is cast to it below, which changes
 * nothing at run time.
 */
type TextFormID = typeof LODEXKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM;

interface ProviderFieldsStepProps {
    formID: TextFormID | typeof LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM;
    title: string;
    fields: readonly CorpayFormField[];
    /** The answers so far, by field. */
    values: Readonly<Record<string, unknown>>;
    isEditing: boolean;
    /** Gets all answers of the step, also the defaults that nobody has touched and the draft therefore lacks. */
    onSubmit: (answers: Record<string, string>) => void;
    /** Stands above the fields. */
    children?: ReactNode;
}

/** A step whose questions the payment provider has written. */
export function ProviderFieldsStep({formID: givenID, title, fields, values, isEditing, onSubmit, children}: ProviderFieldsStepProps) {
    const styles = useThemeStyles();
    const buttonText = useStepButtonText(isEditing);
    // In either form the provider's fields hold texts
    const formID = givenID as TextFormID;
    const consult = useRule();
    // A step that only asks for a choice shows all there is to choose
    const isChoice = fields.length === 1 && !!fields[0]?.valueSet;
    // An empty required answer gives 'pleaseSelectOne' for a lone choice and 'fieldRequired'
    // otherwise. With the rule '^[0-9]{9}$' the answer '12' gives that rule's own message. An
    // answer without fault gives undefined, which validate stores under the field's ID all the
    // same.
    const getError = (field: CorpayFormField, answer: string | undefined) =>
        isChoice && field.isRequired && !answer ? 'common.error.pleaseSelectOne' : getProviderAnswerError(field, answer);
    // With fewer than two fields the general alert about errors is hidden.
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            validate={(answers) => Object.fromEntries(fields.map((field) => [field.id, getError(field, answers[field.id])]))}
            onSubmit={onSubmit}
            enabledWhenOffline
            shouldHideFixErrorsAlert={fields.length < 2}
            style={styles.ph5}
        >
            <StepHeading>{title}</StepHeading>
            <View style={styles.gap4}>
                {children}
                {fields.map((field, index) => {
                    const {id, label} = field;
                    // May be of any type, as the values come from a whole form; what isn't a text
                    // is ignored.
                    const known = values[id];
                    // An empty text falls back to the default as well: known '' with the default
                    // 'US' starts as 'US', while known 'DE' stays. When an earlier answer is
                    // edited, the inputs are told not to save a draft.
                    const input = {
                        formID,
                        inputID: id,
                        defaultValue: (typeof known === 'string' && known) || field.defaultValue,
                        shouldSaveDraft: !isEditing,
                    };
                    // Must stand before the other cases, or a lone field with a value set would
                    // end up as a pick list.
                    if (isChoice) {
                        // The choices are an object from value to text, and the radio buttons need
                        // a list. Object.entries puts whole-number keys first in ascending order,
                        // so the codes '10' and '2' appear as '2', '10' whatever the provider's
                        // order.
                        const items = Object.entries(consult(() => getProviderChoices(field))).map(([value, text]) => ({
                            value,
                            label: text,
                        }));
                        return <InputWrapper key={id} {...input} InputComponent={RadioButtons} items={items} accessibilityLabel={label} />;
                    }
                    // A found address also fills the fields beside its first line. For an ID such
                    // as 'accountHolderAddress1' the city goes to 'accountHolderCity' and the
                    // second line to 'accountHolderAddress2', each just if the step has that
                    // field; otherwise the name is empty.
                    if (ADDRESS_LINES.includes(id)) {
                        return (
                            <InputWrapper
                                key={id}
                                {...input}
                                InputComponent={AddressSearch}
                                inputNames={getAddressInputs(id, fields)}
                                label={label}
                                maxLength={CONST.FORM_CHARACTER_LIMIT}
                            />
                        );
                    }
                    // An empty value set counts as present here and gives a pick list without
                    // entries. Among the text inputs, autofocus goes to the one that opens the
                    // step; if another kind of input comes first, no text input asks for it.
                    return field.valueSet ? (
                        <View key={id} style={styles.mhn5}>
                            <InputWrapper
                                {...input}
                                InputComponent={PickListRow}
                                optionsList={consult(() => getProviderChoices(field))}
                                description={label}
                                modalHeaderTitle={label}
                                searchInputTitle={label}
                            />
                        </View>
                    ) : (
                        <InputWrapper
                            key={id}
                            {...input}
                            InputComponent={TextInput}
                            label={label}
                            autoFocus={index === 0}
                            spellCheck={false}
                            maxLength={CONST.FORM_CHARACTER_LIMIT}
                        />
                    );
                })}
            </View>
        </FormProvider>
    );
}
