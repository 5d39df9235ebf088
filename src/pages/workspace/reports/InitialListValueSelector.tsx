import {useEffect, useEffectEvent} from 'react';
import type {Ref} from 'react';
import {ChoiceInput} from '@src/components/forms/ChoiceInput';
import {useLocalize} from '@src/hooks/useLocalize';

interface InitialListValueSelectorProps {
    /** Those that are enabled. */
    values: readonly string[];
    value?: string;
    onInputChange?: (value: string) => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

/** Chooses the value that a list field begins with. Choosing it again leaves none, and so does disabling or deleting it. */
export function InitialListValueSelector({values, value, onInputChange, ...input}: InitialListValueSelectorProps) {
    const {translate} = useLocalize();
    const isGone = !!value && !values.includes(value);
    const clear = useEffectEvent(() => onInputChange?.(''));
    useEffect(() => {
        if (isGone) {
            clear();
        }
    }, [isGone]);
    return (
        <ChoiceInput
            {...input}
            label={translate('common.initialValue')}
            subtitle={translate('workspace.reportFields.listValuesInputSubtitle')}
            rightLabel={translate('common.required')}
            choices={values.map((text) => ({value: text, text}))}
            value={value}
            onInputChange={(chosen) => onInputChange?.(chosen === value ? '' : chosen)}
        />
    );
}
