/*
 * Lays out text inputs in a grid, in states such as empty, filled, refused, disabled and loading,
 * and in kinds such as masked, markdown and multiline. Only the search field has its text held in
 * state here; the others get a default value or none.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * The pattern takes an optional minus, up to eight digits, then at most one point or comma with up
 * to two digits: "118.20" passes, "1.234,5" does not. Half-typed text such as "" or "-" passes
 * too. String.raw keeps the backslashes, which a plain template would drop from \d.
 */
const AMOUNT = {
    mask: '[09999999].[09]',
    allowedKeys: '0123456789.,-',
    validationRegex: String.raw`^-?(?!.*[.,].*[.,])\d{0,8}(?:[.,]\d{0,2})?$`,
};

function Fields() {
    const styles = useThemeStyles();
    const [search, setSearch] = useState('Lisbon');
    // Columns are at least 260 wide and share what is left: a width of 560 holds two of 272 with
    // the gap of 16. The inner min() lets a column shrink in a container narrower than 260 instead
    // of overflowing it.
    return (
        <View
            style={{display: 'grid', gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 260px), 1fr))', gap: 16, alignItems: 'start'}}
        >
            <TextInput label="Merchant" />
            <TextInput label="Merchant, filled" defaultValue="Café Mirabel" />
            <TextInput label="Merchant, wrong" errorText="common.error.fieldRequired" />
            <TextInput label="Merchant, disabled" defaultValue="Café Mirabel" hint="Set by the card feed" disabled />
            <TextInput placeholder="Without a label" />
            <TextInput label="Search" icon={icons['magnifying-glass']} value={search} onChangeText={setSearch} shouldShowClearButton />
            <TextInput label="Room name" prefixCharacter="#" defaultValue="travel-desk" hint="Small letters, digits and dashes" />
            <TextInput label="Distance" suffixCharacter="km" defaultValue="48.2" />
            <TextInput label="Amount" type="mask" {...AMOUNT} defaultValue="118.20" keyboardType="decimal-pad" />
            <TextInput label="Checking" defaultValue="tomas@harborandpine.studio" isLoading />
            <TextInput
                label="Description, grows"
                autoGrowHeight
                maxAutoGrowHeight={116}
                defaultValue={'Dinner with the client\nand two of their guests'}
            />
            <TextInput
                label="Description, with markup"
                type="markdown"
                autoGrowHeight
                defaultValue={'*Dinner* in #travel-desk, see https://harborandpine.studio/menu\n> `HP-2207` @here'}
            />
            <TextInput label="Notes" multiline numberOfLines={3} />
            <View style={[styles.flexRow, styles.alignItemsCenter]}>
                <TextInput accessibilityLabel="Grows with its text" autoGrow defaultValue="Grows with its text" />
            </View>
        </View>
    );
}

export const section: GallerySection = {title: 'Fields', place: 20, Content: Fields};
