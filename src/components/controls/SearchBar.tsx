/*
 * Shows a search field whose text belongs to the caller: typing goes out through onChangeText and
 * comes back as inputValue. An empty field shows the icon in front, a filled one shows a clear
 * button at the end instead. When the caller reports that nothing was found, one message is both
 * drawn below the field and handed to the announcement hook.
 */
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';
import {FontUtils} from '@src/styles/FontUtils';
import type {StyleProp} from '@src/styles';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from './Icon';
import {Text} from './Text';
import {RNTextInputWithRef} from './TextInput/RNTextInputWithRef';
import {TextInputClearButton} from './TextInput/TextInputClearButton';
import type {TextInputElement} from './TextInput/types';
import {View} from './View';

interface SearchBarProps {
    /**
     * Serves as both the accessible name and the placeholder, so the field keeps a name once the
     * placeholder has gone.
     */
    label: string;
    inputValue: string;
    onChangeText: (text: string) => void;
    /**
     * Gets the inputValue of the latest render, so the caller has to keep that up to date with the
     * typing.
     */
    onSubmitEditing?: (text: string) => void;
    icon?: ImageAsset;
    /** Says below the field that the text has found nothing. */
    shouldShowEmptyState?: boolean;
    style?: StyleProp;
}

/** The small field that narrows down the list below it. */
export function SearchBar({
    label,
    inputValue,
    onChangeText,
    onSubmitEditing,
    icon = icons['magnifying-glass'],
    shouldShowEmptyState,
    style,
}: SearchBarProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Used by the clear button alone, which calls clear on the input and does not call
    // onChangeText itself.
    const input = useRef<TextInputElement>(null);
    // Tracked here because the focus look is drawn on the box around the input, while the input
    // has its own border and outline removed.
    const [isFocused, setIsFocused] = useState(false);
    // Needs both the flag and some text: with 'abc' the message names 'abc', while an empty field
    // gives undefined even if the flag is set.
    const emptyText =
        shouldShowEmptyState && inputValue ? translate('common.noResultsFoundMatching', {searchString: inputValue}) : undefined;
    // Called on every render, as a hook must be, and given undefined while there is no message.
    useAnnouncement(emptyText);
    return (
        <View style={[{minWidth: 'min(240px, 100%)'}, style]}>
            <View style={[styles.searchField, isFocused && styles.textInputFocused]}>
                {!inputValue && <Icon src={icon} small fill={theme.icon} />}
                <RNTextInputWithRef
                    ref={input}
                    role="searchbox"
                    accessibilityLabel={label}
                    placeholder={label}
                    spellCheck={false}
                    value={inputValue}
                    selectTextOnFocus
                    onChangeText={onChangeText}
                    onSubmitEditing={() => onSubmitEditing?.(inputValue)}
                    onFocus={() => setIsFocused(true)}
                    onBlur={() => setIsFocused(false)}
                    style={[
                        FontUtils.fontFamily.platform.TLV_NEUE,
                        {
                            flex: 1,
                            minWidth: 0,
                            padding: 0,
                            border: 'none',
                            outline: 'none',
                            background: 'transparent',
                            color: theme.text,
                            fontSize: variables.fontSizeNormal,
                        },
                    ]}
                />
                {!!inputValue && <TextInputClearButton onPressButton={() => input.current?.clear()} />}
            </View>
            {!!emptyText && <Text style={[styles.textLabelSupporting, styles.pv2]}>{emptyText}</Text>}
        </View>
    );
}
