import {useLayoutEffect, useRef} from 'react';
import {isMobileChrome, isMobileSafari, isSafari} from '@src/libs/platform/device/Browser';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Text} from '../Text';
import {View} from '../View';

interface TextInputMeasurementProps {
    value: string;
    placeholder?: string;
    /** Fixed width of the text; 0 or nothing lets it run free. */
    contentWidth?: number;
    autoGrow?: boolean;
    autoGrowHeight?: boolean;
    maxAutoGrowHeight?: number;
    /** A "markdown" field grows by itself. */
    isAutoGrowHeightMarkdown?: boolean;
    /** Width of the field. */
    width: number | null;
    inputStyle?: StyleProp;
    inputPaddingLeft?: StyleProp;
    isPrefixCharacterPaddingCalculated: boolean;
    onSetTextInputWidth: (width: number) => void;
    onSetTextInputHeight: (height: number) => void;
}

const ZERO_WIDTH_SPACE = '\u200B';

/** These cut the last letter off when a field is exactly as wide as its text. */
const getExtraWidth = () => (isMobileChrome() || isMobileSafari() || isSafari() ? 2 : 0);

/** Unseen copies of a field's text, by which a growing field finds its size. */
export function TextInputMeasurement({
    value,
    placeholder = '',
    contentWidth,
    autoGrow = false,
    autoGrowHeight = false,
    maxAutoGrowHeight,
    isAutoGrowHeightMarkdown = false,
    width,
    inputStyle,
    inputPaddingLeft,
    isPrefixCharacterPaddingCalculated,
    onSetTextInputWidth,
    onSetTextInputHeight,
}: TextInputMeasurementProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const fixed = useRef<HTMLDivElement>(null);
    const free = useRef<HTMLSpanElement>(null);

    // An empty last line has a height only when something stands on it.
    const text = value ? value + (value.endsWith('\n') ? ZERO_WIDTH_SPACE : '') : placeholder;
    const heightStyle = autoGrowHeight && StyleUtils.autoGrowHeightHiddenInput(width ?? 0, maxAutoGrowHeight);
    const unseen = [styles.hiddenElementOutsideOfWindow, styles.visibilityHidden];

    const report = (element: HTMLElement | null, extraWidth: number) => {
        if (element && (element.offsetWidth !== 0 || element.offsetHeight !== 0)) {
            onSetTextInputWidth(element.offsetWidth + extraWidth);
            onSetTextInputHeight(element.offsetHeight);
        }
    };
    // Before the page is painted: the field must never be seen at its old size with its new text.
    useLayoutEffect(() => {
        report(fixed.current, 0);
        report(free.current, getExtraWidth());
    });

    return (
        <>
            {!!contentWidth && isPrefixCharacterPaddingCalculated && (
                <View
                    ref={fixed}
                    aria-hidden
                    style={[inputStyle, unseen, {width: 'auto'}, inputPaddingLeft]}
                    onLayout={() => report(fixed.current, 0)}
                >
                    <Text style={[inputStyle, heightStyle, {width: contentWidth}]}>{text}</Text>
                </View>
            )}
            {(autoGrow || autoGrowHeight) && !isAutoGrowHeightMarkdown && (
                <Text
                    ref={free}
                    aria-hidden
                    style={[inputStyle, heightStyle, unseen, !autoGrowHeight && {whiteSpace: 'pre'}]}
                    onLayout={() => report(free.current, getExtraWidth())}
                >
                    {text}
                </Text>
            )}
        </>
    );
}
