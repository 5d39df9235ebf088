import {useState} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useLocalize} from '@src/hooks/useLocalize';
import {toCSS, variables} from '@src/styles';
import {FontUtils} from '@src/styles/FontUtils';
import type {StyleProp} from '@src/styles';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from './Icon';
import {Text} from './Text';
import {TextInputClearButton} from './TextInput/TextInputClearButton';
import {View} from './View';

interface SearchBarProps {
    label: string;
    inputValue: string;
    onChangeText: (text: string) => void;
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
    const [isFocused, setIsFocused] = useState(false);
    const emptyText =
        shouldShowEmptyState && inputValue ? translate('common.noResultsFoundMatching', {searchString: inputValue}) : undefined;
    useAnnouncement(emptyText);
    return (
        <View style={[{minWidth: 'min(240px, 100%)'}, style]}>
            <View style={[styles.searchField, isFocused && {boxShadow: `inset 0 0 0 2px ${theme.borderFocus}`}]}>
                {!inputValue && <Icon src={icon} small fill={theme.icon} />}
                <input
                    type="text"
                    role="searchbox"
                    aria-label={label}
                    className={CONST.FULLSTORY.CLASS.MASK}
                    placeholder={label}
                    autoComplete="off"
                    spellCheck={false}
                    value={inputValue}
                    onChange={(event) => onChangeText(event.target.value)}
                    onKeyDown={({key}) => key === 'Enter' && onSubmitEditing?.(inputValue)}
                    onFocus={({target}) => {
                        setIsFocused(true);
                        target.select();
                    }}
                    onBlur={() => setIsFocused(false)}
                    style={toCSS([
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
                    ])}
                />
                {!!inputValue && <TextInputClearButton onPressButton={() => onChangeText('')} />}
            </View>
            {!!emptyText && <Text style={[styles.textLabelSupporting, styles.pv2]}>{emptyText}</Text>}
        </View>
    );
}
