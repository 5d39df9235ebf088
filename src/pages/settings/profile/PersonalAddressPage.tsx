/*
 * Fills the shared address form with the user's current address and saves what comes back. The
 * loading state is worked out here and passed to AddressPage, because this page doesn't use
 * PrivateDetailsPane.
 */
import {useLodex} from '@src/hooks/useLodex';
import {AddressPage} from '@src/components/forms/AddressForm';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateAddress} from '@src/libs/actions/people/PersonalDetailsActions';
import {normalizeCountryCode} from '@src/libs/formats/countries';
import {pickCurrentAddress} from '@src/libs/people/PersonalDetailsUtils';

/** Where the user lives. */
function PersonalAddressPage() {
    const {translate} = useLocalize();
    const [privateDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    // The status is needed as well as the value: the form waits until the stored country has been
    // read, so that defaultCountry isn't taken as missing too early.
    const [country, {status}] = useLodex(LODEXKEYS.COUNTRY);
    // With no current address the result is passed on as it is, and only a found one has its
    // country code normalised. On saving, the text fields are trimmed and the postcode is put in
    // capitals: " sw1a 1aa " becomes "SW1A 1AA".
    const address = pickCurrentAddress(privateDetails);
    return (
        <AddressPage
            title={translate('privatePersonalDetails.address')}
            address={address && normalizeCountryCode(address)}
            isLoadingApp={status === 'loading' || (isLoadingApp && !privateDetails)}
            defaultCountry={country}
            updateAddress={(values) =>
                updateAddress(
                    privateDetails?.addresses ?? [],
                    values.addressLine1.trim(),
                    values.addressLine2.trim(),
                    values.city.trim(),
                    values.state.trim(),
                    values.zipPostCode.trim().toUpperCase(),
                    values.country,
                )
            }
        />
    );
}

/**
 * The guard wraps the whole page, so the export is the guarded component and not the bare function
 * above.
 */
export default withAccountGuard(PersonalAddressPage, {isForOwnerOnly: true});
