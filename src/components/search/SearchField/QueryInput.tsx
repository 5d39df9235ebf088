import type {ComponentProps, RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FontUtils, toCSS, variables} from '@src/styles';
import {View} from '@src/components/controls/View';
import {QueryMarks} from './QueryMarks';

interface QueryInputProps extends Omit<ComponentProps<'input'>, 'ref' | 'style'> {
    inputRef: RefObject<HTMLInputElement | null>;
    value: string;
}

/** The line in which a search is typed, over the marks of its people. */
export function QueryInput({inputRef, value, ...props}: QueryInputProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View fsClass={CONST.FULLSTORY.CLASS.MASK} style={[styles.flex1, styles.pRelative, {minWidth: 0}]}>
            <QueryMarks text={value} input={inputRef} />
            <input
                {...props}
                ref={inputRef}
                type="text"
                autoComplete="off"
                spellCheck={false}
                maxLength={CONST.SEARCH_QUERY_LIMIT}
                value={value}
                style={toCSS([
                    FontUtils.fontFamily.platform.TLV_NEUE,
                    {
                        position: 'relative',
                        width: '100%',
                        padding: 0,
                        border: 'none',
                        outline: 'none',
                        background: 'transparent',
                        color: theme.text,
                        fontSize: variables.fontSizeNormal,
                        lineHeight: `${variables.lineHeightNormal}px`,
                    },
                ])}
            />
        </View>
    );
}
