/*
 * Edits the company address of a workspace, for admins only, through the shared address page. The
 * stored address is renamed to that page's fields on the way in, and its values are renamed back
 * on the way out. Saving starts the update and then returns to the route the user came from.
 */
import {AddressPage} from '@src/components/forms/AddressForm';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateAddress} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {PageAccessGuard} from '@src/components/workspaces/PageAccessGuard';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

const ADMIN_ONLY = ['admin'] as const;

/** Where a company is. */
export default function WorkspaceOverviewAddressPage() {
    const {translate} = useLocalize();
    const {params, policyID, policy} = useWorkspace();
    // A missing address or part becomes an empty string, so the trim calls below have text to work
    // on.
    const {addressStreet = '', city = '', state = '', zipCode = '', country = ''} = policy?.address ?? {};
    return (
        <PageAccessGuard accessVariants={ADMIN_ONLY}>
            <AddressPage
                title={translate('common.companyAddress')}
                isLoadingApp={false}
                backTo={params.backTo}
                address={{street: addressStreet, city: city.trim(), state: state.trim(), zip: zipCode.trim().toUpperCase(), country}}
                updateAddress={(values) => {
                    // The two lines are stored as one text: "1 Main St" and "Floor 2" become one
                    // street with a line break between them.
                    updateAddress(policyID, {
                        addressStreet: `${values.addressLine1.trim()}\n${values.addressLine2.trim()}`,
                        city: values.city.trim(),
                        state: values.state.trim(),
                        zipCode: values.zipPostCode.trim().toUpperCase(),
                        country: values.country,
                    });
                    Navigation.goBack(params.backTo);
                }}
            />
        </PageAccessGuard>
    );
}
