/*
 * Chooses the input component by type and hands each kind only the options it uses. Markdown
 * exclusions and mask settings are taken out of the shared props first.
 */
import {MarkdownTextInput} from './MarkdownTextInput';
import {RNMaskedTextInputWithRef} from './RNMaskedTextInputWithRef';
import {RNTextInputWithRef} from './RNTextInputWithRef';
import type {InnerTextInputProps, MaskProps, TextInputProps} from './types';

type Props = InnerTextInputProps & MaskProps & Pick<TextInputProps, 'type' | 'excludedMarkdownStyles'>;

/** What takes the text in a field of this type. */
export function InnerTextInput({
    type = 'default',
    excludedMarkdownStyles,
    mask,
    customNotations,
    allowedKeys,
    validationRegex,
    readText,
    ...props
}: Props) {
    if (type === 'markdown') {
        return <MarkdownTextInput {...props} excludedMarkdownStyles={excludedMarkdownStyles} />;
    }
    if (type === 'mask') {
        return <RNMaskedTextInputWithRef {...props} {...{mask, customNotations, allowedKeys, validationRegex, readText}} />;
    }
    // Any other type ends here, without the mask or markdown options. Changing type between kinds
    // mounts a new component, so state inside the old one is lost.
    return <RNTextInputWithRef {...props} />;
}
