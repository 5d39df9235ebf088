/*
 * Shows checkboxes, radio buttons, select circles, badges, dots and the spinner in their states.
 * One boolean drives the first checkbox and the first radio button; the other controls have their
 * state fixed by props, so that each state stays in view.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Badge} from '@src/components/controls/Badge';
import {Checkbox} from '@src/components/controls/Checkbox';
import {RadioButton} from '@src/components/controls/RadioButton';
import {SelectCircle} from '@src/components/controls/SelectCircle';
import {Spinner} from '@src/components/feedback/Spinner';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

function Choices() {
    const styles = useThemeStyles();
    // Shared on purpose by two controls: pressing the first checkbox also marks the first radio
    // button.
    const [isChecked, setIsChecked] = useState(false);
    // Every checkbox and radio button gets this handler. Pressing one with a fixed state, such as
    // "Checked", leaves that one as it is and flips the shared pair instead. It also means that a
    // second press on the first radio button clears it.
    const toggle = () => setIsChecked(!isChecked);
    // The base for all three rows. The badge row adds gap2 after it, since a later style replaces
    // an earlier one, and takes the badges' left margin away so that the gap alone spaces them.
    const row = [styles.flexRow, styles.flexWrap, styles.alignItemsCenter, styles.gap5];
    return (
        <>
            <View style={row}>
                <Checkbox accessibilityLabel="Checkbox" isChecked={isChecked} onPress={toggle} />
                <Checkbox accessibilityLabel="Checked" isChecked onPress={toggle} />
                <Checkbox accessibilityLabel="Partly checked" isIndeterminate onPress={toggle} />
                <Checkbox accessibilityLabel="Wrong" hasError onPress={toggle} />
                <Checkbox accessibilityLabel="Disabled" disabled onPress={toggle} />
                <Checkbox accessibilityLabel="Checked and disabled" isChecked disabled onPress={toggle} />
            </View>
            <View style={row}>
                <RadioButton accessibilityLabel="Radio button" isChecked={isChecked} onPress={toggle} shouldUseNewStyle />
                <RadioButton accessibilityLabel="Chosen" isChecked onPress={toggle} shouldUseNewStyle />
                <RadioButton accessibilityLabel="Chosen, plain" isChecked onPress={toggle} />
                <RadioButton accessibilityLabel="Wrong choice" isChecked={false} hasError onPress={toggle} />
                <RadioButton accessibilityLabel="Chosen and disabled" isChecked disabled onPress={toggle} shouldUseNewStyle />
                <SelectCircle />
                <SelectCircle isChecked />
            </View>
            <View style={[row, styles.gap2]}>
                <Badge text="Draft" badgeStyles={styles.ml0} />
                <Badge text="Paid" success badgeStyles={styles.ml0} />
                <Badge text="Failed" error badgeStyles={styles.ml0} />
                <Badge text="Wallet" success icon={icons.wallet} badgeStyles={styles.ml0} />
                <Badge text="Pressable" pressable badgeStyles={styles.ml0} />
                <View style={[styles.dotIndicator, styles.dotIndicatorSuccess]} />
                <View style={[styles.dotIndicator, styles.dotIndicatorDanger]} />
                <Spinner />
            </View>
        </>
    );
}

/**
 * The title is also what "?section=" has to match to show this section alone.
 */
export const section: GallerySection = {title: 'Choices and marks', place: 30, Content: Choices};
