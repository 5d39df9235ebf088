import type {KeyboardEvent, RefObject} from 'react';
import {useDelayedInputFocus} from '@src/hooks/focus/useDelayedInputFocus';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import type {SearchInputOptions} from './types';

interface SearchInputProps {
    inputRef: RefObject<TextInputElement | null>;
    options: SearchInputOptions;
    isShown: boolean;
    isLoading: boolean;
    /** Of the list, while it has rows. */
    listID: string | undefined;
    /** Of the row that Enter would choose. */
    focusedRowID: string | undefined;
    /** Whether skeletons cover a list without rows. */
    hasSkeleton: boolean;
    onSubmit: (event: KeyboardEvent<HTMLElement>) => void;
    onFocusChange: (isFocused: boolean) => void;
    onType: (text: string) => void;
}

/** The field above a list that searches it, and the line below it. */
export function SearchInput({
    inputRef,
    options,
    isShown,
    isLoading,
    listID,
    focusedRowID,
    hasSkeleton,
    onSubmit,
    onFocusChange,
    onType,
}: SearchInputProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {headerMessage, disableAutoFocus = false, onChangeText, ref, ...input} = options;

    // A field that takes the focus while its screen slides in makes the window jump
    useDelayedInputFocus(inputRef, isShown && !disableAutoFocus);

    const isStillSearching = isLoading && !listID && !hasSkeleton && headerMessage === translate('common.noResultsFound');
    return (
        <>
            {isShown && (
                <View style={[styles.ph5, styles.pb3]}>
                    <TextInput
                        {...input}
                        ref={mergeRefs(inputRef, ref)}
                        accessibilityLabel={input.label}
                        aria-autocomplete="list"
                        aria-controls={listID}
                        aria-activedescendant={focusedRowID}
                        onChangeText={(text) => {
                            onChangeText?.(text);
                            onType(text);
                        }}
                        onSubmitEditing={onSubmit}
                        submitBehavior={listID ? 'blurAndSubmit' : 'submit'}
                        onFocus={() => onFocusChange(true)}
                        onBlur={() => onFocusChange(false)}
                        selectTextOnFocus
                        spellCheck={false}
                        shouldInterceptSwipe={false}
                        isLoading={isLoading}
                        testID="selection-list-text-input"
                    />
                </View>
            )}
            {/* A screen reader would miss a text that comes together with its region */}
            <View role="status">
                {!!headerMessage && !isStillSearching && (
                    <View style={[styles.ph5, styles.pb3]}>
                        <Text style={styles.textLabelSupporting}>{headerMessage}</Text>
                    </View>
                )}
            </View>
        </>
    );
}
