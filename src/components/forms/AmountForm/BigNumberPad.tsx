/*
 * Renders four rows of keys and hands each press on as a plain key name; it holds no number
 * itself. A tap calls numberPressed once, while holding "<" starts an interval that calls it again
 * and again until the finger lifts. Text selection is blocked from press in to press out, and
 * release ends both the interval and the block. The newest numberPressed is kept in a ref, since
 * the interval outlives the render that started it.
 */
import {useEffect, useLayoutEffect, useRef} from 'react';
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toLocaleDigit} from '@src/libs/formats/LocaleDigitUtils';
import {SelectionBlocker} from '@src/libs/platform/SelectionBlocker';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';

interface BigNumberPadProps {
    /** Called with "0" to "9", "." or "<", whatever the language writes on the key. */
    numberPressed: (key: string) => void;
    /** Called with true while a held key repeats, and with false after it. */
    longPressHandlerStateChanged?: (isPressed: boolean) => void;
    id?: string;
    isLongPressDisabled?: boolean;
}

const ROWS = [
    ['1', '2', '3'],
    ['4', '5', '6'],
    ['7', '8', '9'],
    ['.', '0', '<'],
];
const REPEAT_DELAY = 100;

/** A keypad for windows that are used by finger. */
export function BigNumberPad({
    numberPressed,
    longPressHandlerStateChanged = () => {},
    id = 'numPadView',
    isLongPressDisabled = false,
}: BigNumberPadProps) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {isExtraSmallScreenHeight} = useResponsiveLayout();
    const timer = useRef<number>(undefined);
    const press = useRef(numberPressed);
    // Runs after each render. The interval must not keep the callback it began with: one that
    // closes over the number, as pressPadKey does, would cut from the same old text on every
    // repeat.
    useLayoutEffect(() => {
        press.current = numberPressed;
    });

    // Clearing an interval that never began or has ended does nothing, so this also suits a short
    // tap.
    const release = () => {
        window.clearInterval(timer.current);
        SelectionBlocker.unblock();
    };
    // If the pad goes away under a held finger, the interval would go on without this. The first
    // render's release suffices, as it reads the timer from a ref.
    useEffect(() => release, []);

    return (
        <View id={id} style={[styles.flexColumn, styles.w100, styles.gap2]}>
            {ROWS.map((row) => (
                <View key={row[0]} testID={`NumberPadRow-${row[0]}`} style={[styles.flexRow, styles.gap2]}>
                    {row.map((key) => (
                        <Button
                            key={key}
                            testID={`button_${key}`}
                            medium={isExtraSmallScreenHeight}
                            large={!isExtraSmallScreenHeight}
                            // Of the same width with a sign as with an icon
                            style={[styles.flex1, styles.ph0]}
                            text={key === '<' ? '' : toLocaleDigit(preferredLocale, key)}
                            icon={key === '<' ? icons['chevron-left'] : undefined}
                            accessibilityLabel={key === '<' ? translate('common.delete') : undefined}
                            isLongPressDisabled={isLongPressDisabled}
                            onPress={() => numberPressed(key)}
                            onLongPress={() => {
                                if (key === '<') {
                                    longPressHandlerStateChanged(true);
                                    timer.current = window.setInterval(() => press.current(key), REPEAT_DELAY);
                                }
                            }}
                            onPressIn={() => SelectionBlocker.block()}
                            onPressOut={() => {
                                // Both calls follow a short tap too, so the handler may get false
                                // without a true before it.
                                release();
                                longPressHandlerStateChanged(false);
                            }}
                            onMouseDown={(event) => event.preventDefault()}
                        />
                    ))}
                </View>
            ))}
        </View>
    );
}
