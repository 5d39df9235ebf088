/*
 * Draws a search input with a magnifying glass inside one frame. The text belongs to the caller: a
 * change goes out through onChangeText and shows only once it comes back as value. The field does
 * no filtering itself; its one piece of state is whether the input has the focus.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toCSS, variables} from '@src/styles';
import {FontUtils} from '@src/styles/FontUtils';
import {Icon} from './Icon';
import {View} from './View';

interface FindFieldProps {
    /**
     * Serves as placeholder and as accessible name, since the placeholder vanishes once something
     * is typed.
     */
    label: string;
    value: string;
    onChangeText: (text: string) => void;
}

/** The small field that narrows down the table below it. */
export function FindField({label, value, onChangeText}: FindFieldProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The input's own outline is switched off, so the frame draws the focus ring instead, as an
    // inset shadow that takes no room and doesn't shift the layout.
    const [isFocused, setIsFocused] = useState(false);
    return (
        <View style={[styles.searchField, {minWidth: 240}, isFocused && {boxShadow: `inset 0 0 0 2px ${theme.borderFocus}`}]}>
            <Icon src={icons['magnifying-glass']} small fill={theme.icon} />
            <input
                type="text"
                role="searchbox"
                aria-label={label}
                placeholder={label}
                autoComplete="off"
                spellCheck={false}
                value={value}
                onChange={(event) => onChangeText(event.target.value)}
                onFocus={() => setIsFocused(true)}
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
        </View>
    );
}
