/*
 * Renders the answers to a question as pressable rows, either radios of which one is chosen or
 * checkboxes of which several can be. The selection is owned by the caller: a press reports the
 * value through onSelect, and the rows change when a new selected array comes in. Arrow keys take
 * the same route, as moveByArrow clicks the row it reaches.
 */
import type {KeyboardEvent, ReactNode} from 'react';
import {Checkbox} from '@src/components/controls/Checkbox';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {RadioButton} from '@src/components/controls/RadioButton';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';

export interface Choice<Value extends string> {
    value: Value;
    text: string;
    picture?: ReactNode;
}

export interface ChoicesProps<Value extends string> {
    label: string;
    choices: ReadonlyArray<Choice<Value>>;
    /**
     * May hold undefined, which matches no row; ChoiceStep passes that while nothing is answered.
     */
    selected: ReadonlyArray<Value | undefined>;
    /**
     * Called for a row whether or not it is already selected, so a caller that allows several has
     * to work out itself whether to add or remove the value.
     */
    onSelect: (value: Value) => void;
    canSelectMultiple?: boolean;
    /** Two to a line where there is room. */
    isPaired?: boolean;
}

/** Keeps chosen neighbours apart. */
const ROW_INSET = 2;

const STEPS: Record<string, number> = {ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1};

/** Arrows move through the radios, and choose the one that they reach. */
function moveByArrow(event: KeyboardEvent<HTMLElement>) {
    // Undefined for keys other than the arrows, which then keep their normal behaviour.
    const step = STEPS[event.key];
    // Leaves out radios inside an inert element. The control drawn within a row to show its state
    // would otherwise count as a row of its own. In a checkbox group the list is empty, so arrows
    // do nothing there.
    const rows = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="radio"]:not([inert] *)')];
    // Wraps round at both ends. With four rows, going down from index 3 gives 4 % 4 = 0, the first
    // row; going up from index 0 gives -1 % 4 = -1, which at() reads as the last row.
    const next = step ? rows.at((rows.findIndex((row) => row === event.target) + step) % rows.length) : undefined;
    if (next) {
        // Keeps the arrow key from scrolling the page as well.
        event.preventDefault();
        next.focus();
        next.click();
    }
}

/** The answers to a setup question, each a row. */
export function Choices<Value extends string>({
    label,
    choices,
    selected,
    onSelect,
    canSelectMultiple = false,
    isPaired = false,
}: ChoicesProps<Value>) {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Half widths make the wrapping container put two rows on a line; on a small screen each row
    // takes the full width.
    const width = isPaired && !isSmallScreenWidth ? '50%' : '100%';
    return (
        <View
            role={canSelectMultiple ? 'group' : 'radiogroup'}
            accessibilityLabel={label}
            onKeyDown={moveByArrow}
            style={[styles.flexRow, styles.flexWrap, styles.mhn3]}
        >
            {choices.map(({value, text, picture}) => {
                const isSelected = selected.includes(value);
                const select = () => onSelect(value);
                // The inset applies to checkboxes, where neighbours can both be highlighted: 2 on
                // each side leaves a gap of 4 between them. Radios need none, as at most one is
                // selected.
                return (
                    <View key={value} style={{width, padding: canSelectMultiple ? ROW_INSET : 0}}>
                        <PressableWithoutFeedback
                            role={canSelectMultiple ? 'checkbox' : 'radio'}
                            aria-checked={isSelected}
                            accessibilityLabel={text}
                            onPress={select}
                            style={({hovered, pressed}) => [
                                styles.flexRow,
                                styles.alignItemsCenter,
                                styles.gap3,
                                styles.ph3,
                                {height: variables.optionRowHeight, borderRadius: variables.componentBorderRadius, outlineOffset: -2},
                                hovered && styles.hoveredComponentBG,
                                (isSelected || pressed) && styles.activeComponentBG,
                            ]}
                        >
                            {picture}
                            <Text numberOfLines={2} style={[styles.flex1, isSelected && styles.textStrong]}>
                                {text}
                            </Text>
                            {/* The row is the control; this only shows its state */}
                            <View inert aria-hidden>
                                {canSelectMultiple ? (
                                    <Checkbox isChecked={isSelected} onPress={select} />
                                ) : (
                                    <RadioButton shouldUseNewStyle isChecked={isSelected} accessibilityLabel={text} onPress={select} />
                                )}
                            </View>
                        </PressableWithoutFeedback>
                    </View>
                );
            })}
        </View>
    );
}
