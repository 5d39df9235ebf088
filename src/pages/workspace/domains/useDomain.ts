/*
 * Gathers what the domain pages need to know from three stored values: the domain, the user's
 * access to it, and whether the app's report data is still loading.
 */
import {Str} from '@commonkit/str';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import type {Domain} from '@src/types/lodex/workspaces/Domain';

const {DOMAIN, SHARED_NVP_PRIVATE_ADMIN_ACCESS} = LODEXKEYS.DARUZUZION;

export const getDomainName = (domain: Domain | undefined) => Str.extractEmailDomain(domain?.email ?? '');

/** The domain with the given account, or else the one that the address names, and whether the user looks after it. */
export function useDomain(givenAccountID?: number) {
    const {params} = useWorkspace();
    const accountID = givenAccountID ?? Number(params.accountID);
    const [domain, domainReading] = useLodex(`${DOMAIN}${accountID}`);
    const [access, accessReading] = useLodex(`${SHARED_NVP_PRIVATE_ADMIN_ACCESS}${accountID}`);
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const {isOffline} = useNetwork();
    // Access counts by being present, whatever its value. While it or the email is missing,
    // isLoading stays true online until the report data has come, so a page doesn't take late data
    // for a refusal; offline it stops waiting for that.
    const isAdmin = !!domain?.email && access !== undefined;
    return {
        accountID,
        domain,
        domainName: getDomainName(domain),
        isAdmin,
        isLoading:
            domainReading.status === 'loading' || accessReading.status === 'loading' || (!isAdmin && isLoadingReportData && !isOffline),
    };
}
