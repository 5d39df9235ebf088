/*
 * Draws the proposed places as a box that floats below the address field. It keeps no state: the
 * parent owns the options and the active index, learns through onPointAt which row the pointer is
 * on, and a click runs the option's own choose. Mouse down on a row has its default effect
 * prevented, as it would otherwise move the focus. The field can therefore name its active row
 * only by ID, which is why the IDs here must match those that the parent builds.
 */
import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';

export interface AddressOption {
    /**
     * Must be unique within the list: React tells the rows apart by it, and the parent finds the
     * active option again by it.
     */
    key: string;
    title: string;
    /**
     * May be empty; the second line is then not drawn.
     */
    details: string;
    /**
     * Takes no arguments, so each option has to carry its own place. Besides the click here, the
     * field calls it on Enter.
     */
    choose: () => void;
}

interface AddressOptionsProps {
    /** Each option has this ID and its place. */
    listID: string;
    label: string | undefined;
    /**
     * Their order decides the IDs: the third option of a list x is x-2.
     */
    options: readonly AddressOption[];
    /**
     * It is -1 while no option is active, and then no row is highlighted.
     */
    activeIndex: number;
    /**
     * Called on each movement over a row, also when that row is active already.
     */
    onPointAt: (index: number) => void;
    /** Stands below the options. */
    children: ReactNode;
}

/** The places that an address field offers. They lie over whatever follows the field, which keeps the focus. */
export function AddressOptions({listID, label, options, activeIndex, onPointAt, children}: AddressOptionsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View
            style={[
                styles.pAbsolute,
                styles.p1,
                {
                    // What the field complains about stays in sight
                    top: '100%',
                    marginTop: 4,
                    left: 0,
                    right: 0,
                    backgroundColor: theme.cardBG,
                    borderRadius: variables.componentBorderRadiusLarge,
                    boxShadow: theme.elevation.floating,
                    '--edge': '1px',
                },
            ]}
        >
            <View nativeID={listID} role="listbox" accessibilityLabel={label}>
                {options.map((option, index) => (
                    <View
                        key={option.key}
                        nativeID={`${listID}-${index}`}
                        role="option"
                        aria-selected={index === activeIndex}
                        style={[
                            styles.ph3,
                            styles.pv2,
                            styles.borderRadiusNormal,
                            styles.cursorPointer,
                            index === activeIndex && {backgroundColor: theme.border},
                        ]}
                        onPointerMove={() => onPointAt(index)}
                        onMouseDown={(event) => event.preventDefault()}
                        onClick={option.choose}
                    >
                        <Text numberOfLines={1}>{option.title}</Text>
                        {!!option.details && (
                            <Text numberOfLines={1} style={styles.textLabelSupporting}>
                                {option.details}
                            </Text>
                        )}
                    </View>
                ))}
            </View>
            {children}
        </View>
    );
}
