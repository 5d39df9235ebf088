/*
 * Collects the company address that travel needs and then leads to the terms page. Only workspace
 * admins get past the guard. Saving takes one of three ways: it does nothing without a workspace,
 * sends an unvalidated user off to validate first, or stores the address and moves on.
 */
import {AddressPage} from '@src/components/forms/AddressForm';
import {PageAccessGuard} from '@src/components/workspaces/PageAccessGuard';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useActivePolicy} from '@src/hooks/travel/useActivePolicy';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {navigateOnceValidated} from '@src/libs/actions/travel';
import {updateAddress} from '@src/libs/actions/workspaces/settings';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {isUserValidatedSelector} from '@src/libs/store/selectors/account';
import type {AddressValues} from '@src/types/lodex/FormInputs';

export default function WorkspaceAddressForTravelPage({route}: PageProps) {
    const {translate} = useLocalize();
    const policy = useActivePolicy();
    const [isValidated] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
    // The default domain also applies when the route has no parameters at all.
    const {domain = CONST.TRAVEL.DEFAULT_DOMAIN, backTo} = route.params ?? {};

    const save = ({addressLine1, addressLine2, city, state, zipPostCode, country}: AddressValues) => {
        if (!policy) {
            return;
        }
        // An isValidated that is still undefined counts as not validated.
        if (!isValidated) {
            // Nothing typed so far is saved on this way. The route back to this page keeps the
            // domain and backTo, so the flow can be taken up again where it was.
            navigateOnceValidated(domain, ROUTES.TRAVEL_WORKSPACE_ADDRESS.getRoute(domain, backTo));
            return;
        }
        // Both street lines share one field, divided by a line break: "1 High St" and "Floor 2"
        // become "1 High St\nFloor 2". The break is there even when the second line is empty.
        const addressStreet = `${addressLine1.trim()}\n${addressLine2.trim()}`;
        updateAddress(policy.id, {
            addressStreet,
            city: city.trim(),
            state: state.trim(),
            zipCode: zipPostCode.trim().toUpperCase(),
            country,
        });
        // The update is not awaited here; TravelTermsPage waits for queued writes before it sends
        // the acceptance. This page is replaced by the terms page.
        Navigation.goOn(ROUTES.TRAVEL_TCS.getRoute(domain), {forceReplace: true});
    };
    return (
        <PageAccessGuard policyID={policy?.id ?? ''} accessVariants={['admin']}>
            <AddressPage title={translate('common.companyAddress')} isLoadingApp={false} backTo={backTo} updateAddress={save} />
        </PageAccessGuard>
    );
}
