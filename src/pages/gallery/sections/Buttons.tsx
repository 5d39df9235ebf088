/*
 * Lays out buttons by look, state and size, followed by special forms such as a split button,
 * links and a button with a second line. The first rows are generated from looks, so each look
 * appears in the same six variants; the rest is written out by hand.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * Each entry is spread into Button as props, and its text is also the row's key, so the texts must
 * differ. The first one sets no flag and shows the plain look.
 */
const looks = [{text: 'Cancel'}, {text: 'Submit', success: true}, {text: 'Delete', danger: true}];

/**
 * In the icon variant, text comes after the spread and so replaces the look's own. The
 * accessibility label then names the button, as in "Submit by icon".
 */
function Buttons() {
    const styles = useThemeStyles();
    const row = [styles.flexRow, styles.flexWrap, styles.alignItemsCenter, styles.gap2];
    // The split button is two buttons around a divider, each without rounding on the side that
    // faces the other.
    return (
        <>
            {looks.map((look) => (
                <View key={look.text} style={row}>
                    <Button {...look} />
                    <Button {...look} isDisabled />
                    <Button {...look} isLoading />
                    <Button {...look} icon={icons.plus} />
                    <Button {...look} shouldShowRightIcon iconRight={icons['chevron-down']} />
                    <Button {...look} text="" icon={icons.pencil} accessibilityLabel={`${look.text} by icon`} style={styles.w15} />
                </View>
            ))}
            <View style={row}>
                <Button success large text="Large" />
                <Button success icon={icons.plus} text="Medium" />
                <Button success small text="Small" />
                <Button success extraSmall text="Extra small" />
                <View style={styles.flexRow}>
                    <Button success text="Pay $74.00" shouldRemoveRightBorderRadius isSplitButton />
                    <View style={styles.buttonDivider} />
                    <Button
                        success
                        icon={icons['chevron-down']}
                        accessibilityLabel="Other ways to pay"
                        shouldRemoveLeftBorderRadius
                        style={styles.ph2Half}
                    />
                </View>
                <Button link text="Link" />
                <TextLink href="https://new.tallivo.example">Text link</TextLink>
            </View>
            <View style={row}>
                <Button success large text="Pay Café Mirabel" secondLineText="Personal account" />
                <Button large text="Choose a file" icon={icons.paperclip} isContentCentered />
            </View>
        </>
    );
}

export const section: GallerySection = {title: 'Buttons', place: 10, Content: Buttons};
