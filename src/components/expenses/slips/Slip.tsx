/*
 * Draws a chat card as a paper slip: a pressable body with a footer beneath it, a head row with a
 * receipt thumbnail, rows that join a label to an amount, and a dashed tear line with a notch at
 * each end. The pieces hold no state and don't call one another; the wrapper renders whatever
 * children and footer it is handed. Colours come from the current theme at render time, so a theme
 * change reaches the borders, dashes and notches alike.
 */
import type {ReactNode} from 'react';
import {Hoverable} from '@src/components/controls/Hoverable';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/**
 * The width and height of a notch in pixels. The offset of -6 and the 6px clips in Tear are half
 * of this number, written out by hand, so they must change along with it.
 */
const NOTCH = 12;
/**
 * The capturing group makes split keep the matches: a title of words, a date and more words comes
 * back as three parts with the date in the middle. There is no g flag, so test keeps no position
 * between calls and the same expression can be used for every part.
 */
const DAY = /(\d{4}-\d\d-\d\d)/;

interface SlipProps {
    /** Names it for screen readers. */
    label: string;
    onPress: () => void;
    /** Buttons under the total. */
    footer?: ReactNode;
    children: ReactNode;
}

/** The paper itself. All of it above the buttons leads to what it stands for. */
export function Slip({label, onPress, footer, children}: SlipProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The footer is a sibling of the pressable and not its child, so a press on a button there
    // doesn't also run onPress. The hover colour comes last in the style list so that it wins over
    // the card's own border.
    return (
        <Hoverable>
            {(isHovered) => (
                <View testID="slip" style={[styles.slip, styles.mt2, styles.gap3, isHovered && {borderColor: theme.borderStrong}]}>
                    <PressableWithoutFeedback
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={label}
                        onPress={onPress}
                        style={styles.borderRadiusComponentNormal}
                    >
                        {children}
                    </PressableWithoutFeedback>
                    {footer}
                </View>
            )}
        </Hoverable>
    );
}

interface SlipHeadProps {
    /** The expense whose receipt is shown. */
    transaction: Transaction | undefined;
    title: string;
    subtitle: string;
    children?: ReactNode;
}

export function SlipHead({transaction, title, subtitle, children}: SlipHeadProps) {
    const styles = useThemeStyles();
    // One number serves as both width and height, which keeps the thumbnail square.
    const side = variables.avatarSizeNormal;
    // The thumbnail may not shrink, while the text column takes the remaining width. Its minWidth
    // of 0 lets it become narrower than its longest content, so a long title wraps within its two
    // lines and doesn't push the children out of the row.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
            <View style={styles.flexShrink0} dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}>
                <ReceiptImage transaction={transaction} size="icon" style={{width: side, height: side, borderRadius: 6}} />
            </View>
            <View style={[styles.flex1, {minWidth: 0}]}>
                <Text numberOfLines={2} style={[styles.textStrong, styles.breakWord]}>
                    {/* Lines end between words, not inside a date */}
                    {title.split(DAY).map((part, index) =>
                        DAY.test(part) ? (
                            <Text key={index} style={[styles.textStrong, styles.textNoWrap]}>
                                {part}
                            </Text>
                        ) : (
                            part
                        ),
                    )}
                </Text>
                {/* Its own box also gives it its own line where the slip is copied */}
                <View>
                    <Text numberOfLines={2} style={styles.textLabelSupporting}>
                        {subtitle}
                    </Text>
                </View>
            </View>
            {children}
        </View>
    );
}

interface SlipLineProps {
    label: string;
    amount: string;
    labelStyle?: StyleProp;
    /**
     * Falls back to labelStyle when left out, so one style can serve the whole line.
     */
    amountStyle?: StyleProp;
}

/** A label, a leader and an amount. */
export function SlipLine({label, amount, labelStyle, amountStyle = labelStyle}: SlipLineProps) {
    const styles = useThemeStyles();
    // When space runs short the label is cut to one line and the amount stays whole. flexShrink0
    // follows amountStyle so that a caller's style can't undo this.
    return (
        <View style={[styles.flexRow, styles.alignItemsBaseline, {gap: 6}]}>
            <Text numberOfLines={1} style={labelStyle}>
                {label}
            </Text>
            <View style={styles.leader} />
            <Text style={[amountStyle, styles.flexShrink0]}>{amount}</Text>
        </View>
    );
}

/** The line along which the total could be torn off. */
export function Tear() {
    const theme = useTheme();
    // The notches look like holes because they are filled with the colour behind the card. An
    // ancestor with another background can set --ground; otherwise the app background applies.
    const ground = `var(--ground, ${theme.appBG})`;
    // At -6 the middle of the 12-pixel circle falls on the top edge of the line, so half of it
    // lies above and half below.
    const notch = {position: 'absolute', top: -6, width: NOTCH, height: NOTCH, borderRadius: '50%', backgroundColor: ground} as const;
    const edge = {borderWidth: 1, borderStyle: 'solid', borderColor: theme.border} as const;
    // Each clip hides the outer 6 pixels of its circle and leaves the half that bites into the
    // card, with 1 pixel to spare for the border. The -22 offsets count from the ends of the line,
    // which puts the centres 16 pixels beyond them (22 less 6), so they depend on the padding
    // around the line. The dashes repeat every 8 pixels: 4 drawn, 4 clear.
    return (
        <View
            style={{
                height: 1,
                marginVertical: 12,
                background: `repeating-linear-gradient(90deg, ${theme.borderStrong} 0 4px, transparent 4px 8px)`,
            }}
        >
            <View style={[notch, edge, {left: -22, clipPath: 'inset(-1px -1px -1px 6px)'}]} />
            <View style={[notch, edge, {right: -22, clipPath: 'inset(-1px 6px -1px -1px)'}]} />
        </View>
    );
}
