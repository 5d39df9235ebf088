/*
 * Ties one FormFields store to React, to the stored form state and to the window's pointer events.
 * Layout effects hand the store its rules, then the saved draft and the service's field errors;
 * the store calls back through those rules to check, submit, save drafts and clear errors. Its
 * errors, and its values where children is a function, return through useSyncExternalStore and
 * reach FormWrapper, whose button calls the store's submit. A fault that the store reports moves
 * the focus to the first input in error.
 */
import {useEffect, useImperativeHandle, useLayoutEffect, useState, useSyncExternalStore} from 'react';
import type {ReactNode, Ref} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {clearErrorFields, clearErrors, returnRefusedTexts, setDraftValues, setErrorFields} from '@src/libs/actions/interface/FormActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Log from '@src/libs/diagnostics/Log';
import {attachUpdates} from '@src/libs/server/API';
import type {FormDraftID} from '@src/types/lodex/Form';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {focusFirstError} from './focusFirstError';
import {FormContext} from './FormContext';
import {FormFields} from './FormFields';
import {FormWrapper} from './FormWrapper';
import type {FormWrapperProps} from './FormWrapper';
import {hasMarkup} from './hasMarkup';
import {useFormPlaces} from './useFormPlaces';
import type {FormErrorsOf, FormValuesOf, KnownFormID} from './types';

export interface FormHandle<ID extends KnownFormID> {
    /** Replaces everything typed so far. */
    resetForm: (values: Partial<FormValuesOf<ID>>) => void;
}

type FrameProps = Omit<FormWrapperProps, 'formID' | 'onSubmit' | 'children' | 'errors' | 'inputRefs'>;

export interface FormProviderProps<ID extends KnownFormID> extends FrameProps {
    formID: ID;
    /** Tells what is wrong with the values, by input: texts or keys of texts. */
    validate?: (values: FormValuesOf<ID>) => FormErrorsOf<ID>;
    /** Called once for a press, with values that have passed `validate`. */
    onSubmit: (values: FormValuesOf<ID>) => void;
    shouldValidateOnBlur?: boolean;
    shouldValidateOnChange?: boolean;
    shouldTrimValues?: boolean;
    /** Accepts values that hold tags. */
    allowHTML?: boolean;
    shouldUseStrictHtmlTagValidation?: boolean;
    /** The texts stand in the form again when the service refuses what `onSubmit` sends at once. */
    shouldReturnRefused?: boolean;
    /** What is typed stays when the form is left, until it is saved. */
    shouldKeepTyped?: boolean;
    /** The records that the form is about, where its address doesn't name them. */
    recordIDs?: readonly string[];
    children?: ReactNode | ((form: {inputValues: FormValuesOf<ID>}) => ReactNode);
    ref?: Ref<FormHandle<ID>>;
}

/**
 * Snapshot for forms whose children are not a function: it stays undefined, so typing causes no
 * render through that subscription.
 */
const unsubscribed = () => undefined;

function Form<ID extends KnownFormID>({
    formID,
    validate,
    onSubmit,
    shouldValidateOnBlur = true,
    shouldValidateOnChange = true,
    shouldTrimValues = true,
    allowHTML = false,
    shouldUseStrictHtmlTagValidation = false,
    shouldReturnRefused = false,
    shouldKeepTyped = false,
    recordIDs,
    children,
    ref,
    ...frame
}: FormProviderProps<ID>) {
    // Made once per mount. Its identity stays the same, so effects that list only `fields` don't
    // run again when the form renders.
    const [fields] = useState(() => new FormFields());
    const [state] = useLodex(formID);
    const [draft, {status}] = useLodex(`${formID}Draft` as FormDraftID);
    const places = useFormPlaces(formID, recordIDs);
    const {isOffline} = useNetwork();
    const isScreenFocused = useIsScreenFocused();
    // A counter and not a flag, so that a second fault in a row runs the focus effect again.
    const [faultCount, setFaultCount] = useState(0);

    const errors = useSyncExternalStore(fields.subscribe, fields.getErrors);
    const isFunction = typeof children === 'function';
    const values = useSyncExternalStore(fields.subscribe, isFunction ? fields.getValues : unsubscribed);

    // Runs after each render, having no dependency list, so the store's callbacks see current
    // props and state. It stands before the layout effects below because they run in the order
    // written: the draft and the server errors arrive with the rules already set. Inputs mounted
    // in the same commit register earlier still, as children's effects run first.
    useLayoutEffect(() => {
        const isLoading = !!state?.isLoading || !!frame.isLoading;
        fields.setRules({
            canSubmit: !isLoading && !frame.isSubmitDisabled && (!isOffline || !!frame.enabledWhenOffline),
            places,
            shouldKeepTyped,
            shouldTrimValues,
            shouldValidateOnBlur,
            shouldValidateOnChange,
            validate: (current) => {
                const markup = allowHTML
                    ? []
                    : Object.keys(current).filter((inputID) => hasMarkup(current[inputID], shouldUseStrictHtmlTagValidation));
                // Later entries win: if `validate` reports `title` and the same value holds tags,
                // the input gets `form.noMarkup`.
                return {
                    ...validate?.(current as FormValuesOf<ID>),
                    ...Object.fromEntries(markup.map((inputID) => [inputID, 'form.noMarkup'])),
                };
            },
            onSubmit: (current) => {
                // Read before `onSubmit` runs, so the texts are those of this press even if
                // `onSubmit` resets the form.
                const texts = shouldReturnRefused ? fields.getTextsToReturn() : undefined;
                attachUpdates(texts ? returnRefusedTexts(formID, places, texts) : {}, () => onSubmit(current as FormValuesOf<ID>));
            },
            // Two faults before the next render both store the same number, which is enough: the
            // focus moves once for them.
            onFault: () => setFaultCount(faultCount + 1),
            saveDraft: (change) => {
                setDraftValues(formID, change).catch((error: unknown) =>
                    Log.warn('[Form] A draft was not stored', {formID, error: String(error)}),
                );
            },
            // Form-wide errors go whichever input changed, field errors only where they belong:
            // with errors on `name` and `email`, a call for `name` nulls that entry alone. Without
            // an input ID all of them go. Nothing is written when nothing is stored.
            dropServerErrors: (inputID) => {
                if (!isEmptyObject(state?.errors)) {
                    clearErrors(formID);
                }
                if (isEmptyObject(state?.errorFields)) {
                    return;
                }
                if (inputID === undefined) {
                    clearErrorFields(formID);
                } else if (state?.errorFields?.[inputID]) {
                    setErrorFields(formID, {[inputID]: null});
                }
            },
        });
    });
    useLayoutEffect(() => {
        // Until then an undefined draft can't be told from one that doesn't exist.
        if (status === 'loaded') {
            fields.setDraft(draft);
        }
    }, [fields, draft, status]);
    useEffect(() => () => fields.leaveForm(), [fields]);
    useLayoutEffect(() => {
        const messages = Object.entries(state?.errorFields ?? {}).map(([inputID, messagesOfInput]) => [
            inputID,
            getLatestErrorMessage(messagesOfInput),
        ]);
        fields.setServerErrors(Object.fromEntries(messages));
    }, [fields, state?.errorFields]);
    // A boolean, so the effect below runs when errors appear or go, not when one message replaces
    // another.
    const isRefused = !isEmptyObject(state?.errors) || !isEmptyObject(state?.errorFields);
    useLayoutEffect(() => {
        if (isRefused) {
            fields.allowResubmit();
        }
    }, [fields, isRefused]);
    // Coming back to a screen that stayed mounted must allow another submit.
    useLayoutEffect(() => {
        if (isScreenFocused) {
            fields.allowResubmit();
        }
    }, [fields, isScreenFocused]);
    useEffect(() => {
        // Zero means no fault yet: a form that has just opened must not take the focus.
        if (faultCount === 0) {
            return undefined;
        }
        const focused = document.activeElement;
        // The key that was pressed must not be typed into the field, nor what somebody types who has gone on to another one by then
        const timer = window.setTimeout(() => {
            if (document.activeElement === focused || document.activeElement === document.body) {
                focusFirstError(fields.inputRefs, fields.getErrors());
            }
        });
        return () => window.clearTimeout(timer);
    }, [fields, faultCount]);
    useEffect(() => {
        const startPress = () => fields.startPress();
        // The click that follows must still find its target in place
        const endPress = () => setTimeout(() => fields.endPress());
        // Capturing on the window sees the press before the controls' own handlers, even if those
        // stop its propagation.
        window.addEventListener('pointerdown', startPress, true);
        window.addEventListener('pointerup', endPress, true);
        window.addEventListener('pointercancel', endPress, true);
        return () => {
            window.removeEventListener('pointerdown', startPress, true);
            window.removeEventListener('pointerup', endPress, true);
            window.removeEventListener('pointercancel', endPress, true);
        };
    }, [fields]);
    useImperativeHandle(ref, () => ({resetForm: (next) => fields.reset(next)}), [fields]);

    return (
        <FormContext value={fields}>
            <FormWrapper {...frame} formID={formID} onSubmit={fields.submit} errors={errors} inputRefs={fields.inputRefs}>
                {typeof children === 'function' ? children({inputValues: (values ?? {}) as FormValuesOf<ID>}) : children}
            </FormWrapper>
        </FormContext>
    );
}

/** A form: it holds the values of its inputs, checks them, keeps drafts, shows errors and submits once. */
export function FormProvider<ID extends KnownFormID>(props: FormProviderProps<ID>) {
    // The key remounts the form under another ID: values, rules and fault count don't carry over,
    // and the old store gets `leaveForm`.
    return <Form key={props.formID} {...props} />;
}
