import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';
import {InputWrapper} from '@src/components/forms/Form';
import {FIELD, FieldPane} from './FieldPane';
import type {FieldPaneProps} from './FieldPane';

interface TextPaneProps extends FieldPaneProps {
    /** Names the field; the pane's title unless given. */
    label?: string;
    /** What the field holds at first. */
    value?: string;
    input?: Pick<TextInputProps, 'hint' | 'placeholder' | 'maxLength' | 'inputMode' | 'spellCheck' | 'autoGrowHeight' | 'prefixCharacter'>;
}

/** A pane for one short text of a workspace. */
export function TextPane({label, value, input, children, ...pane}: TextPaneProps) {
    return (
        <FieldPane {...pane}>
            <InputWrapper {...FIELD} {...input} InputComponent={TextInput} label={label ?? pane.title} defaultValue={value} autoFocus />
            {children}
        </FieldPane>
    );
}
