import {isEqual, mapValues, pickBy} from 'es-toolkit';
import {isRecord} from '@lodex/values';
import type {FormControl} from './types';

export type Values = Record<string, unknown>;
export type ErrorTexts = Partial<Record<string, string>>;

export interface FieldOptions {
    /** What the field holds until something is typed. */
    startValue: unknown;
    /** Whether a value is written to the draft, and taken from it. */
    shouldSaveDraft: boolean;
    /** Whether the start value goes before a saved draft. */
    shouldUseDefaultValue: boolean;
    /** Text fields count as touched only once they are left: nobody is corrected while typing. */
    shouldSetTouchedOnBlurOnly: boolean;
}

export interface FormRules {
    validate: (values: Values) => ErrorTexts;
    onSubmit: (values: Values) => void;
    /** Called when something is wrong with what was to be submitted. */
    onFault: () => void;
    saveDraft: (values: Values) => void;
    /** Where the draft keeps the texts of inputs that save none: for one record, or for each of several. */
    places: readonly string[];
    /** The texts outlive the form until they are saved. */
    shouldKeepTyped: boolean;
    /** Called with the field that was changed, or with nothing when the whole form is sent anew. */
    dropServerErrors: (inputID?: string) => void;
    shouldTrimValues: boolean;
    shouldValidateOnBlur: boolean;
    shouldValidateOnChange: boolean;
    canSubmit: boolean;
}

/** A second press within this time belongs to the first, unless something has happened in between. */
const RESUBMIT_DELAY = 500;

/**
 * The values of one form, and what is wrong with them. Each input listens to its own value, so that a key press wakes one
 * input of a thousand.
 */
export class FormFields {
    /** The controls in the order in which they joined the form. */
    readonly inputRefs = new Map<string, FormControl | null>();

    private readonly fields = new Map<string, FieldOptions>();
    private readonly listeners = new Set<() => void>();
    private readonly touched = new Set<string>();
    private typed: Values = {};
    private draft: Values | undefined;
    /** What had been typed here before, or what the service has refused. */
    private texts: Values = {};
    private hasTexts = false;
    /** The texts are those that the service has refused, and nothing was changed since. */
    private isRefused = false;
    /** What refused texts were to replace. A field that holds something else by now keeps that. */
    private refusedOver: Values = {};
    private errors: ErrorTexts = {};
    private readonly textErrors = new Map<string, string>();
    private serverErrors: ErrorTexts = {};
    private values: Values = {};
    private areValuesStale = false;
    private isPublishDue = false;
    private rules: FormRules | undefined;
    private lastSubmit = -Infinity;
    private isPointerDown = false;
    private isCheckDue = false;

    subscribe = (listener: () => void) => {
        this.listeners.add(listener);
        return () => {
            this.listeners.delete(listener);
        };
    };

    setRules(rules: FormRules) {
        this.rules = rules;
    }

    /** Takes the saved draft once: later versions of it are what this form has written itself, or a refusal. */
    setDraft(draft: Values = {}) {
        const texts = this.rules?.places.map((place) => draft[place]).find(isRecord);
        const refusedOver = texts?.refusedOver;
        const isNewlyRefused = isRecord(refusedOver) && !(this.isRefused && isEqual(texts, this.texts));
        if (this.draft && !isNewlyRefused) {
            return;
        }
        this.draft ??= draft;
        this.texts = texts ?? {};
        this.hasTexts ||= !!texts;
        this.isRefused = isNewlyRefused;
        this.refusedOver = isNewlyRefused ? refusedOver : {};
        this.publish();
    }

    setServerErrors(errors: ErrorTexts) {
        this.serverErrors = errors;
        this.publish();
    }

    registerInput(inputID: string, options: FieldOptions) {
        this.fields.set(inputID, options);
        this.publishSoon();
    }

    removeInput(inputID: string) {
        this.fields.delete(inputID);
        this.textErrors.delete(inputID);
        this.publishSoon();
    }

    /** Follows a start value that arrives late. */
    updateInput(inputID: string, options: FieldOptions) {
        if (!isEqual(this.fields.get(inputID), options)) {
            this.fields.set(inputID, options);
            this.publishSoon();
        }
    }

    setControl(inputID: string, control: FormControl | null) {
        if (control || this.inputRefs.has(inputID)) {
            this.inputRefs.set(inputID, control);
        }
    }

    getValue(inputID: string, {startValue, shouldSaveDraft, shouldUseDefaultValue}: FieldOptions): unknown {
        if (inputID in this.typed) {
            return this.typed[inputID];
        }
        const isOutdated = inputID in this.refusedOver && this.refusedOver[inputID] !== startValue;
        const saved = shouldSaveDraft ? this.draft : isOutdated ? undefined : this.texts;
        return (shouldUseDefaultValue ? undefined : saved?.[inputID]) ?? startValue;
    }

    /** The values of all inputs that are on the page. The same object until one of them changes. */
    getValues = () => {
        if (this.areValuesStale) {
            this.areValuesStale = false;
            const values = Object.fromEntries([...this.fields].map(([inputID, options]) => [inputID, this.getValue(inputID, options)]));
            if (!isEqual(values, this.values)) {
                this.values = values;
            }
        }
        return this.values;
    };

    /** What was typed, also before a reload or a refusal, into the inputs that save no draft, as it returns when it is refused. */
    getTextsToReturn(): Values | undefined {
        const typed = [...this.fields].filter(([inputID, options]) => {
            const value = this.getValue(inputID, options);
            const isTyped = inputID in this.typed || inputID in this.texts;
            return typeof value === 'string' && isTyped && !options.shouldSaveDraft && value !== options.startValue;
        });
        const texts = Object.fromEntries(typed.map(([inputID, options]) => [inputID, this.getValue(inputID, options)]));
        const refusedOver = Object.fromEntries(typed.map(([inputID, {startValue}]) => [inputID, startValue]));
        return typed.length > 0 ? {...texts, refusedOver} : undefined;
    }

    /** Whether something was typed since the last submission that would be lost with the form. */
    hasUnsavedChanges(): boolean {
        return (
            !this.isSubmitted() &&
            !this.rules?.shouldKeepTyped &&
            [...this.fields].some(
                ([inputID, {startValue, shouldSaveDraft}]) =>
                    !shouldSaveDraft && inputID in this.typed && !isEqual(this.typed[inputID], startValue),
            )
        );
    }

    getErrors = () => this.errors;

    /** A refusal whose reason the page knows is told by that reason. */
    getErrorText(inputID: string, reason = '') {
        const field = this.fields.get(inputID);
        const value = field && this.getValue(inputID, field);
        const isReturned = this.isRefused && value === this.texts[inputID] && value !== field?.startValue;
        return this.errors[inputID] ?? this.serverErrors[inputID] ?? (reason || (isReturned ? 'common.genericErrorMessage' : ''));
    }

    /** For a control whose text stands for no value yet: the form must not go through as if the field were empty. */
    setTextError(inputID: string, error: string | undefined) {
        if (error) {
            this.textErrors.set(inputID, error);
        } else {
            this.textErrors.delete(inputID);
        }
    }

    change(inputID: string, value: unknown) {
        const field = this.fields.get(inputID);
        // Some controls report what they hold as soon as they are drawn: that is no change, and nobody is corrected for it
        if (field && isEqual(this.getValue(inputID, field), value ?? '')) {
            return;
        }
        this.typed = {...this.typed, [inputID]: value ?? ''};
        this.allowResubmit();
        if (field && !field.shouldSetTouchedOnBlurOnly) {
            this.touched.add(inputID);
        }
        if (field?.shouldSaveDraft) {
            this.rules?.saveDraft({[inputID]: this.typed[inputID]});
        } else if (field && typeof value === 'string') {
            this.hasTexts = true;
            this.saveTexts({[inputID]: value === field.startValue ? null : value, ...(this.isRefused && {refusedOver: null})});
        }
        this.isRefused = false;
        this.rules?.dropServerErrors(inputID);
        this.publish();
        if (this.rules?.shouldValidateOnChange) {
            this.check();
        }
    }

    leave(inputID: string) {
        this.touched.add(inputID);
        if (!this.rules?.shouldValidateOnBlur) {
            return;
        }
        // An error line that came up now would push away what the mouse is just pressing
        if (this.isPointerDown) {
            this.isCheckDue = true;
        } else {
            this.check();
        }
    }

    startPress() {
        this.isPointerDown = true;
    }

    endPress() {
        this.isPointerDown = false;
        if (this.isCheckDue) {
            this.isCheckDue = false;
            this.check();
        }
    }

    submit = () => {
        const {rules} = this;
        if (!rules?.canSubmit || Date.now() - this.lastSubmit < RESUBMIT_DELAY) {
            return;
        }
        rules.dropServerErrors();
        const values = this.getCleanValues(rules);
        const errors = this.validate(rules, values);
        [...this.fields.keys(), ...Object.keys(errors)].forEach((inputID) => this.touched.add(inputID));
        this.show(errors);
        if (Object.keys(this.errors).length === 0) {
            this.lastSubmit = Date.now();
            this.forgetTexts();
            rules.onSubmit(values);
        } else {
            rules.onFault();
        }
    };

    /** Leaving a form drops what was typed there, unless it is to be kept, but not a refused text that nobody has decided about. */
    leaveForm() {
        if (!this.isRefused && !this.rules?.shouldKeepTyped) {
            this.forgetTexts();
        }
    }

    /** Once the form is sent, nothing of it may show up again, unless the service refuses it. */
    forgetTexts() {
        if (this.hasTexts) {
            this.hasTexts = false;
            this.isRefused = false;
            this.saveTexts(null);
        }
    }

    /** The next press is meant, however soon it comes: after a change, a refusal, or a return to the form. */
    allowResubmit = () => {
        this.lastSubmit = -Infinity;
    };

    reset(values: Values) {
        const changes = pickBy(values, (value, inputID) => {
            const field = this.fields.get(inputID);
            return !!field?.shouldSaveDraft && !isEqual(this.getValue(inputID, field), value);
        });
        if (Object.keys(changes).length > 0) {
            this.rules?.saveDraft(changes);
        }
        const before = this.getValues();
        this.forgetTexts();
        this.texts = {};
        this.typed = values;
        this.areValuesStale = true;
        const after = this.getValues();
        const wrong = Object.keys(this.errors).filter((inputID) => isEqual(before[inputID], after[inputID]));
        this.touched.clear();
        this.errors = {};
        this.publish();
        if (wrong.length > 0) {
            // What nobody has mended stays marked
            wrong.forEach((inputID) => this.touched.add(inputID));
            this.check();
        }
    }

    private saveTexts(change: Values | null) {
        const {places = [], saveDraft} = this.rules ?? {};
        if (places.length > 0) {
            saveDraft?.(Object.fromEntries(places.map((place) => [place, change])));
        }
    }

    private getCleanValues({shouldTrimValues}: FormRules): Values {
        const values = this.getValues();
        return shouldTrimValues ? mapValues(values, (value) => (typeof value === 'string' ? value.trim() : value)) : values;
    }

    private validate(rules: FormRules, values: Values): ErrorTexts {
        return {...rules.validate(values), ...Object.fromEntries(this.textErrors)};
    }

    /** Whether the form is sent, and nothing has happened since that makes it worth another press. */
    private isSubmitted(): boolean {
        return this.lastSubmit !== -Infinity;
    }

    private check() {
        // A check that waited for the end of a press may find that the press has closed the form. And what was sent is right: a name would
        // now be found taken by the very record that was made with it.
        if (this.rules && this.fields.size > 0 && !this.isSubmitted()) {
            this.show(this.validate(this.rules, this.getCleanValues(this.rules)));
        }
    }

    /** Shows what is wrong with the fields that the user has been to. */
    private show(errors: ErrorTexts) {
        const shown = pickBy(errors, (error, inputID) => !!error && this.touched.has(inputID));
        if (!isEqual(shown, this.errors)) {
            this.errors = shown;
            this.publish();
        }
    }

    private publish() {
        this.areValuesStale = true;
        this.listeners.forEach((listener) => listener());
    }

    /** Once for all inputs that come or go in the same drawing. */
    private publishSoon() {
        this.areValuesStale = true;
        if (this.isPublishDue) {
            return;
        }
        this.isPublishDue = true;
        queueMicrotask(() => {
            this.isPublishDue = false;
            this.publish();
        });
    }
}
