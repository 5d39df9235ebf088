/*
 * Draws a controlled text input over a layer that colours the people named in it. Both get the
 * same text, font family, size and line height, and the layer also gets the input's ref so that it
 * can scroll along. The letters that one sees come from the input, while the layer adds only
 * backgrounds.
 */
import type {RefObject} from 'react';
import {RNTextInputWithRef} from '@src/components/controls/TextInput/RNTextInputWithRef';
import type {InnerTextInputProps, TextInputElement} from '@src/components/controls/TextInput/types';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FontUtils, variables} from '@src/styles';
import {View} from '@src/components/controls/View';
import {QueryMarks} from './QueryMarks';

interface QueryInputProps extends Omit<InnerTextInputProps, 'ref' | 'style'> {
    /**
     * Shared with the marks, which read scrollLeft from it, so it has to point at the element that
     * scrolls.
     */
    inputRef: RefObject<TextInputElement | null>;
    value: string;
}

/** The line in which a search is typed, over the marks of its people. */
export function QueryInput({inputRef, value, ...props}: QueryInputProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The input comes after the marks and is transparent, so their colour shows through it. A
    // change of font or padding here needs the same in QueryMarks, or the marks slip off their
    // words.
    return (
        <View fsClass={CONST.FULLSTORY.CLASS.MASK} style={[styles.flex1, styles.pRelative, {minWidth: 0}]}>
            <QueryMarks text={value} input={inputRef} />
            <RNTextInputWithRef
                {...props}
                ref={inputRef}
                spellCheck={false}
                maxLength={CONST.SEARCH_QUERY_LIMIT}
                value={value}
                style={[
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
                ]}
            />
        </View>
    );
}
