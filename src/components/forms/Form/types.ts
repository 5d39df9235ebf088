import type {FormInputs} from '@src/types/lodex/FormInputs';

/** A form whose inputs are known by name. */
export type KnownFormID = keyof FormInputs;

export type FormValuesOf<ID extends KnownFormID> = FormInputs[ID];

export type InputIDOf<ID extends KnownFormID> = keyof FormInputs[ID] & string;

/** What is wrong, by input: a text or the key of one. */
export type FormErrorsOf<ID extends KnownFormID> = {[Name in InputIDOf<ID>]?: string};

/** What the rest of the form needs of an input's control: an element, or a handle that can take the focus. */
export type FormControl = HTMLElement | {focus?: () => void; isFocused?: () => boolean; getElement?: () => HTMLElement | null};
