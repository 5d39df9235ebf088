import {useEffect, useId, useRef, useState} from 'react';
import type {FocusEvent, KeyboardEvent} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import {variables} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {CurrentLocationButton} from './CurrentLocationButton';
import {LocationErrorMessage} from './LocationErrorMessage';
import {findPlaces, getPlaceDetails} from './placesService';
import {readAddress} from './readAddress';
import type {Address, Place, Prediction} from './types';
import {useCurrentLocation} from './useCurrentLocation';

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
    value?: string;
    defaultValue?: string;
    /** Gets what is typed and, with the name of its input, each part of a chosen address; outside a form the whole of it. */
    onInputChange?: (value: string | number | Address, inputID?: string) => void;
    onBlur?: (event: FocusEvent<HTMLElement>) => void;
    /** The form's names for the parts of an address; a part with an empty name is left out. */
    inputNames?: {[Part in keyof Address]?: string};
    onSelect?: (address: Address | Place) => void;
    onCountryChange?: (country: string) => void;
    /** Codes of the only countries to look in. */
    countries?: readonly string[];
    /** The area whose places come first. */
    locationBias?: string;
    canUseCurrentLocation?: boolean;
    /** Offered while nothing is typed. */
    recentPlaces?: readonly Place[];
}

interface Option {
    key: string;
    title: string;
    details: string;
    choose: () => void;
}

const MIN_LENGTH = 3;
const TYPING_DELAY = 300;
const MAX_OPTIONS = 5;

/** The places that fit what was typed last. */
function usePredictions(text: string, countries: readonly string[] | undefined, locationBias: string | undefined) {
    const {preferredLocale} = useLocalize();
    const {isOffline} = useNetwork();
    const [found, setFound] = useState<{text: string; predictions?: Prediction[]}>();
    const isWanted = text.trim().length >= MIN_LENGTH && !isOffline;
    const countryList = countries?.join();

    useEffect(() => {
        if (!isWanted) {
            return undefined;
        }
        const request = new AbortController();
        const timer = setTimeout(() => {
            findPlaces({text: text.trim(), language: preferredLocale, countries: countryList?.split(','), locationBias}, request.signal)
                .then((predictions) => setFound({text, predictions}))
                .catch((error: unknown) => {
                    if (!request.signal.aborted) {
                        Log.warn('[AddressSearch] No places were found', {error: String(error)});
                        setFound({text});
                    }
                });
        }, TYPING_DELAY);
        return () => {
            clearTimeout(timer);
            request.abort();
        };
    }, [text, isWanted, preferredLocale, countryList, locationBias]);

    const isLoading = isWanted && found?.text !== text;
    return {
        predictions: isWanted ? (found?.predictions ?? []).slice(0, MAX_OPTIONS) : [],
        isLoading,
        hasNone: isWanted && !isLoading && found?.predictions?.length === 0,
    };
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
    const theme = useTheme();
    const styles = useThemeStyles();
    const {preferredLocale, translate} = useLocalize();
    const listID = useId();
    const [ownText, setOwnText] = useState(defaultValue);
    /** Only typing asks for places, not an address that the form fills in. */
    const [typedText, setTypedText] = useState('');
    const [isOpen, setIsOpen] = useState(false);
    const [activeIndex, setActiveIndex] = useState(-1);
    const detailsRequest = useRef<AbortController>(undefined);
    useEffect(() => () => detailsRequest.current?.abort(), []);

    const text = value ?? ownText;
    const {predictions, isLoading, hasNone} = usePredictions(typedText, countries, locationBias);

    const finish = (place: Address | Place) => {
        setOwnText(place.address);
        setTypedText('');
        setIsOpen(false);
        setActiveIndex(-1);
        onSelect?.(place);
    };
    const location = useCurrentLocation(finish);

    const fillIn = (address: Address) => {
        if (!inputID) {
            onInputChange?.(address);
            return;
        }
        for (const [part, content] of Object.entries(address) as Array<[keyof Address, string | number]>) {
            const name = inputNames[part] ?? part;
            if (name) {
                onInputChange?.(content, name);
            }
        }
    };
    const choose = async (prediction: Prediction) => {
        detailsRequest.current?.abort();
        const request = new AbortController();
        detailsRequest.current = request;
        const details = await getPlaceDetails(prediction.place_id, preferredLocale, request.signal);
        if (!details || request.signal.aborted) {
            return;
        }
        const {address_components, lat, lng, name} = details;
        if (!address_components) {
            finish({address: prediction.description, lat, lng, name});
            return;
        }
        const address = readAddress(prediction, {...details, address_components}, !!inputNames.street2);
        fillIn(address);
        onCountryChange?.(address.country);
        finish(address);
    };

    const options: Option[] = text
        ? predictions.map((prediction) => {
              const [title = '', ...details] = prediction.description.split(', ');
              return {
                  key: prediction.place_id,
                  title,
                  details: details.join(', '),
                  choose: () => {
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
    const isListShown = isOpen && (options.length > 0 || (canUseCurrentLocation && !text));

    const handleKey = (event: KeyboardEvent<HTMLElement>) => {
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
            setActiveIndex((Math.max(activeIndex, step < 0 ? 0 : -1) + step + options.length) % options.length);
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
                    location.giveUp();
                    setOwnText(next);
                    setTypedText(next);
                    setActiveIndex(-1);
                    setIsOpen(true);
                    if (inputID) {
                        onInputChange?.(next);
                    }
                }}
            />
            {isListShown && (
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
                        },
                    ]}
                >
                    <View nativeID={listID} role="listbox" accessibilityLabel={props.label}>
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
                                onPointerMove={() => setActiveIndex(index)}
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
                    {canUseCurrentLocation && !text && <CurrentLocationButton isDisabled={location.isLocating} onPress={location.locate} />}
                </View>
            )}
            <LocationErrorMessage locationErrorCode={location.errorCode} onClose={location.clearError} />
        </View>
    );
}
