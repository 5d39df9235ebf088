/*
 * Reads, lists and changes what is chosen in a filter that offers options. Chosen values come from
 * the form, get their texts for display, and go back as form changes once a press has produced a
 * new list.
 */
import {getValues} from './form';
import type {FilterChanges} from './form';
import type {FilterOption} from './options';
import type {FilterContext} from './recordOptions';
import type {ChoiceFilter} from './table';

export function getChosenValues({key, read, fallback}: ChoiceFilter, context: FilterContext): string[] {
    const values = read?.(context) ?? getValues(context.form, key);
    // The fallback stands in only for an empty choice and is not written to the form here.
    return values.length === 0 && fallback ? [fallback] : values;
}

export function getChosenOptions(filter: ChoiceFilter, context: FilterContext): FilterOption[] {
    return getChosenValues(filter, context).map((value) => ({
        value,
        text: filter.getName?.(value, context) ?? filter.getOptions(context).find((option) => option.value === value)?.text ?? value,
    }));
}

/** What is chosen stays in the list when it is no longer offered, so that it can be taken away. */
export function getOfferedOptions(filter: ChoiceFilter, context: FilterContext): FilterOption[] {
    const options = filter.getOptions(context);
    const offered = new Set(options.map(({value}) => value));
    return [...options, ...getChosenOptions(filter, context).filter(({value}) => !offered.has(value))];
}

export const toChoiceChanges = ({key, base, write}: ChoiceFilter, values: string[], context: FilterContext): FilterChanges =>
    write?.(values, context) ?? {[key]: base === 'many' ? values : (values[0] ?? null)};

/** The choice after a press on a row. */
export function pressOption(base: ChoiceFilter['base'], chosen: readonly string[], value: string): string[] {
    // With "many", pressing a in [a, b] leaves [b]. With "one", pressing the chosen row keeps it,
    // so the choice can't be emptied.
    if (base !== 'one' && chosen.includes(value)) {
        return chosen.filter((other) => other !== value);
    }
    return base === 'many' ? [...chosen, value] : [value];
}
