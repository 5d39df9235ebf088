/*
 * Shows the address search, the location button and its error messages, and the room name input.
 * The search and the room input write to local state, and text next to them shows the result, so
 * their callbacks can be seen working.
 */
import {useState} from 'react';
import {AddressSearch, BaseLocationErrorMessage, CurrentLocationButton} from '@src/components/forms/AddressSearch';
import {CaretWrapper} from '@src/components/controls/CaretWrapper';
import {RoomNameInput} from '@src/components/reports/RoomNameInput';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * Kept outside the component so that the search gets the same array on every render.
 */
const RECENT = [{lat: 50.0617, lng: 19.9373, name: 'Café Mirabel', address: 'Rynek 14, Kraków, Poland'}];

function Addresses() {
    const styles = useThemeStyles();
    // Holds the selected address as JSON, which makes every field that onSelect passes visible in
    // the status text.
    const [chosen, setChosen] = useState('');
    // Shared by the input and the caret text below, which follows each change.
    const [room, setRoom] = useState('#travel-desk');
    return (
        <View style={[styles.gap4, {maxWidth: 400}]}>
            <AddressSearch
                label="Address"
                hint="Try Harbor"
                canUseCurrentLocation
                recentPlaces={RECENT}
                onSelect={(address) => setChosen(JSON.stringify(address))}
            />
            <Text role="status" style={[styles.textMicroSupporting, styles.breakWord]}>
                {chosen}
            </Text>
            <View>
                <CurrentLocationButton />
                <CurrentLocationButton isDisabled />
            </View>
            <BaseLocationErrorMessage locationErrorCode={1} onClose={() => {}} onAllowLocationLinkPress={() => {}} />
            <BaseLocationErrorMessage locationErrorCode={3} onClose={() => {}} onAllowLocationLinkPress={() => {}} />
            <RoomNameInput value={room} onChangeText={setRoom} />
            <CaretWrapper>
                <Text style={styles.textStrong}>Everything in {room}</Text>
            </CaretWrapper>
        </View>
    );
}

/**
 * Place 27 puts it right behind the dates at 26 and before the choices at 30.
 */
export const section: GallerySection = {title: 'Addresses and room names', place: 27, Content: Addresses};
