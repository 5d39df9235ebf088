/*
 * Turns typed text into a chosen place. Typing sets both the shown text and the text that
 * usePredictions searches for; filling in a place sets only the first. Choosing a prediction
 * fetches its details, has readAddress take them apart, passes the parts on through fillIn and
 * ends in finish, which closes the list and calls onSelect. Recent places and the current position
 * go straight to finish. The keyboard and the pointer share one active option, remembered by key,
 * whose index is worked out anew on each render.
 */
import {useId, useState} from 'react';
import type {FocusEvent, KeyboardEvent} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import Log from '@src/libs/diagnostics/Log';
import {variables} from '@src/styles';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {AddressOptions} from './AddressOptions';
import type {AddressOption} from './AddressOptions';
import {CurrentLocationButton} from './CurrentLocationButton';
import {LocationErrorMessage} from './LocationErrorMessage';
import {readAddress} from './readAddress';
import type {Address, Place, Prediction} from './types';
import {useCurrentLocation} from './useCurrentLocation';
import {usePlaceDetails} from './usePlaceDetails';
import {usePredictions} from './usePredictions';

export interface AddressSearchProps extends Pick<
    TextInputProps,
    | 'label'
    | 'hint'
    | 'errorText'
    | 'placeholder'
    | 'maxLength'
    | 'autoFocus'
    | 'disabled'
    | 'containerStyles'
    | 'submitBehavior'
    | 'onSubmitEditing'
    | 'ref'
> {
    /** Says that the field stands in a form: a chosen address then goes to the form's inputs one by one. */
    inputID?: string;
    /**
     * When given, it wins over the component's own text, so the parent has to feed back what
     * onInputChange reports or the field will not follow the typing.
     */
    value?: string;
    defaultValue?: string;
    /** Gets what is typed and, with the name of its input, each part of a chosen address; outside a form the whole of it. */
    onInputChange?: (value: string | number | Address, inputID?: string) => void;
    onBlur?: (event: FocusEvent<HTMLElement>) => void;
    /** The form's names for the parts of an address; a part with an empty name is left out. */
    inputNames?: {[Part in keyof Address]?: string};
    onSelect?: (address: Address | Place) => void;
    /**
     * Called once the parts of a chosen address have been passed on, just before onSelect.
     */
    onCountryChange?: (country: string) => void;
    /** Codes of the only countries to look in. */
    countries?: readonly string[];
    /** The area whose places come first. */
    locationBias?: string;
    canUseCurrentLocation?: boolean;
    /** Offered while nothing is typed. */
    recentPlaces?: readonly Place[];
}

/** The street field of an address: it proposes places while the user types, and a chosen one fills in the whole address. */
export function AddressSearch({
    inputID,
    value,
    defaultValue = '',
    onInputChange,
    onBlur,
    inputNames = {},
    onSelect,
    onCountryChange,
    countries,
    locationBias,
    canUseCurrentLocation = false,
    recentPlaces = CONST.EMPTY_ARRAY,
    ...props
}: AddressSearchProps) {
    const {translate} = useLocalize();
    const listID = useId();
    const [ownText, setOwnText] = useState(defaultValue);
    /** Only typing asks for places, not an address that the form fills in. */
    const [typedText, setTypedText] = useState('');
    // Says that the list is wanted, not that it is visible: isListShown also asks for something to
    // show.
    const [isOpen, setIsOpen] = useState(false);
    /** Places that are found later may come in before it. */
    const [activeKey, setActiveKey] = useState<string>();
    const findDetails = usePlaceDetails();

    // An empty value still counts as given; only undefined or null falls back to the own text.
    const text = value ?? ownText;
    const {predictions, isLoading, hasNone} = usePredictions(typedText, countries, locationBias);

    // The common end of each way to choose a place. Clearing the typed text stops the search, so
    // that the list does not come back for the address just put in.
    const finish = (place: Address | Place) => {
        setOwnText(place.address);
        setTypedText('');
        setIsOpen(false);
        setActiveKey(undefined);
        onSelect?.(place);
    };
    const location = useCurrentLocation(finish);

    const fillIn = (address: Address) => {
        if (!inputID) {
            onInputChange?.(address);
            return;
        }
        for (const [part, content] of Object.entries(address) as Array<[keyof Address, string | number]>) {
            // A part that inputNames does not mention goes under its own name, while an empty name
            // drops it. This needs ?? because || would turn the empty name back into the part's
            // own. With zipCode named addressZipCode and city named by an empty string, the zip
            // code is passed on and the city is not.
            const name = inputNames[part] ?? part;
            if (name) {
                onInputChange?.(content, name);
            }
        }
    };
    const choose = async (prediction: Prediction) => {
        const details = await findDetails(prediction.place_id);
        // Without details the text, the list and the form stay as they are.
        if (!details) {
            return;
        }
        const {address_components, lat, lng, name} = details;
        // There are no components to take apart, so the description of the prediction stands in as
        // the address.
        if (!address_components) {
            finish({address: prediction.description, lat, lng, name});
            return;
        }
        const address = readAddress(prediction, {...details, address_components}, !!inputNames.street2);
        fillIn(address);
        onCountryChange?.(address.country);
        finish(address);
    };

    const options: AddressOption[] = text
        ? predictions.map((prediction) => {
              // The description 1 Pine Road, Boston, USA gives the title 1 Pine Road and the
              // details Boston, USA.
              const [title = '', ...details] = prediction.description.split(', ');
              return {
                  key: prediction.place_id,
                  title,
                  details: details.join(', '),
                  choose: () => {
                      // Nobody waits for the promise, so a failure has to be caught here or it
                      // would go unhandled.
                      choose(prediction).catch((error: unknown) =>
                          Log.warn('[AddressSearch] A place was not found again', {error: String(error)}),
                      );
                  },
              };
          })
        : recentPlaces.map((place) => ({
              key: `${place.lat} ${place.lng} ${place.address}`,
              title: place.name || place.address,
              details: place.name ? place.address : '',
              choose: () => finish(place),
          }));
    // It is -1 when nothing is active or when the active place is no longer among the options;
    // Enter then chooses nothing.
    const activeIndex = options.findIndex(({key}) => key === activeKey);
    const pointAt = (index: number) => setActiveKey(options[index]?.key);
    // With no options, only the location button is reason enough to show the list, and it needs an
    // empty field.
    const isListShown = isOpen && (options.length > 0 || (canUseCurrentLocation && !text));

    const handleKey = (event: KeyboardEvent<HTMLElement>) => {
        // While the list is hidden the keys keep their usual effect, such as Enter submitting the
        // form.
        if (!isListShown) {
            return;
        }
        const step = {ArrowDown: 1, ArrowUp: -1}[event.key];
        const isMove = !!step && options.length > 0;
        const isChoice = event.key === 'Enter' && !!options[activeIndex];
        if (isMove || isChoice || event.key === 'Escape') {
            // Lists and buttons of the page listen to these keys too
            event.preventDefault();
            event.stopPropagation();
        }
        if (isMove) {
            // Wraps around at both ends. With three options and none active, ArrowDown gives (-1 +
            // 1 + 3) % 3 = 0, the first, and ArrowUp gives (0 - 1 + 3) % 3 = 2, the last. Without
            // the lower bound of 0, ArrowUp would start from -1 and land on 1.
            pointAt((Math.max(activeIndex, step < 0 ? 0 : -1) + step + options.length) % options.length);
        } else if (isChoice) {
            options[activeIndex]?.choose();
        } else if (event.key === 'Escape') {
            setIsOpen(false);
        }
    };

    return (
        <View
            style={isListShown && {zIndex: variables.zIndexOverlay}}
            onFocus={() => setIsOpen(true)}
            onBlur={(event) => {
                // In React a blur bubbles up, so a move of the focus within this box arrives here
                // too. Only when the focus leaves the box does the list close and the form hear of
                // it.
                if (!event.currentTarget.contains(event.relatedTarget)) {
                    setIsOpen(false);
                    onBlur?.(event);
                }
            }}
        >
            <TextInput
                {...props}
                hint={hasNone ? translate('common.noResultsFound') : props.hint}
                role="combobox"
                spellCheck={false}
                aria-autocomplete="list"
                aria-expanded={isListShown}
                aria-controls={isListShown ? listID : undefined}
                aria-activedescendant={isListShown && activeIndex >= 0 ? `${listID}-${activeIndex}` : undefined}
                isLoading={isLoading || location.isLocating}
                value={text}
                onKeyPress={handleKey}
                onChangeText={(next) => {
                    // What is typed takes over from an attempt to use the current position.
                    location.giveUp();
                    setOwnText(next);
                    setTypedText(next);
                    // The option was picked for the former text, so Enter must not take it for the
                    // new one.
                    setActiveKey(undefined);
                    setIsOpen(true);
                    // Outside a form onInputChange gets whole addresses, not each change of the
                    // text.
                    if (inputID) {
                        onInputChange?.(next);
                    }
                }}
            />
            {isListShown && (
                <AddressOptions listID={listID} label={props.label} options={options} activeIndex={activeIndex} onPointAt={pointAt}>
                    {canUseCurrentLocation && !text && <CurrentLocationButton isDisabled={location.isLocating} onPress={location.locate} />}
                </AddressOptions>
            )}
            <LocationErrorMessage locationErrorCode={location.errorCode} onClose={location.clearError} />
        </View>
    );
}
