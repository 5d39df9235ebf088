/*
 * Wraps `AddressForm` in a screen with a header and a way back, and translates between the stored
 * address and the flat values of the form. While the address is loading an indicator stands in the
 * form's place, so the form first mounts with the loaded values as its defaults. Saving goes
 * straight to `updateAddress`.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import type {AddressValues} from '@src/types/lodex/FormInputs';
import type {Address} from '@src/types/lodex/people/PersonalDetails';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {AddressForm} from './AddressForm';

export interface AddressPageProps {
    title: string;
    /**
     * No address at all starts with `defaultCountry`. An address that merely lacks its country
     * keeps that field empty, so the default does not pass for stored data.
     */
    address?: Address;
    updateAddress: (values: AddressValues) => void;
    /** The address is still on its way. */
    isLoadingApp?: boolean;
    backTo?: string;
    /** Where an address that begins empty is likely to be. */
    defaultCountry?: string;
}

/**
 * Kept outside the component so that the same array is passed in each render.
 */
const DELEGATES = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

/** The page for any postal address: of a person, a workspace or a company. */
export function AddressPage({title, address, updateAddress, isLoadingApp = true, backTo, defaultCountry = ''}: AddressPageProps) {
    const {translate} = useLocalize();
    // The street is stored as one text with a line break: "12 Main St\nApt 4" becomes "12 Main St"
    // and "Apt 4". Without a break the second line is empty, and without a street both are.
    const [addressLine1 = '', addressLine2 = ''] = address?.street?.split('\n') ?? [];
    // The form's `key` is built from country, state, city and postal code. When one of them
    // changes in `address`, React discards the form and mounts a new one with the new defaults.
    // `isLoadingApp` is true unless passed, so a caller must pass false for the form to appear.
    return (
        <ScreenWrapper testID="AddressPage" includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <DelegateNoAccessWrapper accessDeniedVariants={DELEGATES}>
                <HeaderWithBackButton title={title} onBackButtonPress={() => Navigation.goBack(backTo)} />
                {isLoadingApp ? (
                    <FullScreenLoadingIndicator />
                ) : (
                    <AddressForm
                        key={[address?.country, address?.state, address?.city, address?.zip].join()}
                        values={{
                            addressLine1,
                            addressLine2,
                            city: address?.city ?? '',
                            state: address?.state ?? '',
                            zipPostCode: address?.zip ?? '',
                            country: address ? (address.country ?? '') : defaultCountry,
                        }}
                        submitButtonText={translate('common.save')}
                        onSubmit={updateAddress}
                    />
                )}
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
