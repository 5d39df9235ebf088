import {AmountForm} from '@src/components/forms/AmountForm';
import {InputWrapper} from '@src/components/forms/Form';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {FIELD, FieldPane} from './FieldPane';
import type {FieldPaneProps} from './FieldPane';

interface AmountPaneProps extends FieldPaneProps {
    /** Names the field; the pane's title unless given. */
    label?: string;
    /** The number as the field holds it at first, such as "12.50". What is saved has the same form, or is empty. */
    value?: string;
    /** The workspace's own unless given. */
    currency?: string;
    /** Stands for the currency where the number is none of money, as a percentage or a count of days is not. */
    unit?: string;
    /** Most digits after the point; the currency's own unless given. */
    decimals?: number;
    /** Most digits before it. */
    amountMaxLength?: number;
    hint?: string;
}

/** A pane for one number of a workspace: a limit, a rate, a percentage. */
export function AmountPane({label, value, currency, unit, decimals, amountMaxLength, hint, children, ...pane}: AmountPaneProps) {
    const {policy} = useWorkspace(pane.policyID);
    const name = label ?? pane.title;
    return (
        <FieldPane {...pane}>
            <InputWrapper
                {...FIELD}
                {...{decimals, amountMaxLength, hint}}
                InputComponent={AmountForm}
                label={unit ? `${name} (${unit})` : name}
                currency={currency ?? policy?.outputCurrency}
                hideCurrencySymbol={unit !== undefined}
                defaultValue={value}
                isCurrencyPressable={false}
                displayAsTextInput
                autoFocus
            />
            {children}
        </FieldPane>
    );
}
