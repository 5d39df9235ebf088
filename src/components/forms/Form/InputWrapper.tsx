import {useInsertionEffect, useLayoutEffect, useSyncExternalStore} from 'react';
import type {ComponentType, FocusEvent, KeyboardEvent, ReactNode, Ref} from 'react';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';
import {AddressSearch} from '../AddressSearch';
import {AmountForm, AmountWithoutCurrencyInput} from '../AmountForm';
import {CheckboxWithLabel} from '../CheckboxWithLabel';
import {DatePicker} from '../DatePicker/DatePicker';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {RoomNameInput} from '@src/components/reports/RoomNameInput';
import {TextInput} from '@src/components/controls/TextInput';
import {useFormFields} from './FormContext';
import type {FormControl, FormValuesOf, KnownFormID} from './types';

type Control = (props: never) => ReactNode;

type PropsOf<SomeControl> = SomeControl extends (props: infer Props) => ReactNode ? Props : never;

/** The inputs of a form whose values a control can hold. */
type InputIDFor<ID extends KnownFormID, SomeControl> = {
    [Name in keyof FormValuesOf<ID> & string]: PropsOf<SomeControl> extends {value?: infer Value}
        ? [Extract<FormValuesOf<ID>[Name], Value>] extends [never]
            ? never
            : Name
        : Name;
}[keyof FormValuesOf<ID> & string];

/** What the form gives to the control by itself. */
type GivenProps = 'value' | 'inputID' | 'ref' | 'defaultValue';

export type InputWrapperProps<ID extends KnownFormID, SomeControl extends Control> = Omit<PropsOf<SomeControl>, GivenProps> & {
    /** The form that the input belongs to; its name decides which inputs there are. */
    formID: ID;
    InputComponent: SomeControl;
    inputID: InputIDFor<ID, SomeControl>;
    /** The kind of value that an untouched input holds. */
    valueType?: 'string' | 'boolean';
    defaultValue?: PropsOf<SomeControl> extends {value?: infer Value} ? Value : unknown;
    /** Keeps what is typed until the flow is finished. Other texts outlive a restart, but not the page. */
    shouldSaveDraft?: boolean;
    /** Starts from `defaultValue` also where a draft was saved. */
    shouldUseDefaultValue?: boolean;
    /** Whether Enter submits the form where the control would not do that by itself. */
    shouldSubmitForm?: boolean;
    blurOnSubmit?: boolean;
    ref?: Ref<FormControl>;
};

/** What controls may take, whichever they are. */
interface ControlProps {
    inputID: string;
    value: unknown;
    defaultValue?: unknown;
    errorText: string;
    multiline?: boolean;
    autoGrowHeight?: boolean;
    submitBehavior?: 'submit' | 'blurAndSubmit' | 'newline';
    onSubmitEditing?: (event: KeyboardEvent<HTMLElement>) => void;
    /** A control that fills in other inputs too names them. */
    onInputChange: (value: unknown, otherInputID?: string) => void;
    onBlur: (event?: FocusEvent<HTMLElement>) => void;
    ref: Ref<FormControl>;
}

interface CommonProps extends Partial<ControlProps> {
    formID: KnownFormID;
    InputComponent: ComponentType<ControlProps>;
    inputID: string;
    valueType?: 'string' | 'boolean';
    shouldSaveDraft?: boolean;
    shouldUseDefaultValue?: boolean;
    shouldSubmitForm?: boolean;
    blurOnSubmit?: boolean;
}

/** Controls that are typed into. Nobody is corrected in the middle of a word: these are checked once they have been left. */
const TEXT_CONTROLS = new Set<unknown>([TextInput, AmountForm, AmountWithoutCurrencyInput, AddressSearch, RoomNameInput, DatePicker]);

/** The focus goes to another window, or out of the form: that leaves the input, but does not finish it. */
function isFormLeft({target, relatedTarget}: FocusEvent<HTMLElement>) {
    const form = target.closest('[role="form"]');
    return document.activeElement === target || (relatedTarget instanceof Node && !!form && !form.contains(relatedTarget));
}

function BoundInput({
    formID: _formID,
    InputComponent,
    inputID,
    valueType = 'string',
    defaultValue,
    shouldSaveDraft = false,
    shouldUseDefaultValue = false,
    shouldSubmitForm = false,
    blurOnSubmit = false,
    errorText: ownErrorText = '',
    onInputChange,
    onBlur,
    ref,
    ...props
}: CommonProps) {
    const fields = useFormFields();
    const isTextInput = TEXT_CONTROLS.has(InputComponent);
    const isBoolean = valueType === 'boolean' || (InputComponent as unknown) === CheckboxWithLabel;
    const options = {
        startValue: defaultValue ?? (isBoolean ? false : ''),
        shouldSaveDraft,
        shouldUseDefaultValue,
        shouldSetTouchedOnBlurOnly: isTextInput,
    };

    // An input under another screen has only its layout effects ended, and is still in the form
    useInsertionEffect(() => () => fields.removeInput(inputID), [fields, inputID]);
    useLayoutEffect(() => fields.registerInput(inputID, options), [fields, inputID]);
    useLayoutEffect(() => fields.updateInput(inputID, options));
    const value = useSyncExternalStore(fields.subscribe, () => fields.getValue(inputID, options));
    const errorText = useSyncExternalStore(fields.subscribe, () => fields.getErrorText(inputID, ownErrorText));

    const isMultiline = !!props.multiline || !!props.autoGrowHeight;
    const submitsOnEnter = isTextInput ? !isMultiline || (shouldSubmitForm && !canUseTouchScreen()) : shouldSubmitForm;
    const submitProps: Partial<ControlProps> = submitsOnEnter
        ? {
              submitBehavior: blurOnSubmit || (isTextInput && isMultiline) ? 'blurAndSubmit' : 'submit',
              onSubmitEditing: (event) => {
                  // The next step of a flow is there at once: its button must not take the same key
                  event.stopPropagation();
                  // The form may close at once, and the key would then be typed into whatever gets the focus.
                  event.preventDefault();
                  props.onSubmitEditing?.(event);
                  fields.submit();
              },
          }
        : {};

    return (
        <InputComponent
            {...props}
            {...submitProps}
            inputID={inputID}
            value={value}
            errorText={errorText || ownErrorText}
            onInputChange={(next, otherInputID) => {
                fields.change(otherInputID ?? inputID, next);
                onInputChange?.(next, otherInputID);
            }}
            onBlur={(event) => {
                if (!event || !isFormLeft(event)) {
                    fields.leave(inputID);
                }
                onBlur?.(event);
            }}
            ref={mergeRefs(ref, (control) => fields.setControl(inputID, control))}
        />
    );
}

/** Puts one control into the form around it: the form holds its value, checks it and shows what is wrong. */
export const InputWrapper = BoundInput as unknown as <ID extends KnownFormID, SomeControl extends Control>(
    props: InputWrapperProps<ID, SomeControl>,
) => ReactNode;
