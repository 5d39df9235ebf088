/*
 * Decides which single step a traveler sees next on the way to booking. The checks run from a
 * block on the traveler, through login, email domain and workspace plan, to terms and company
 * setup, and the first that applies returns. Later checks rely on the earlier ones, for instance
 * on a domain having been found.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {getAdminsPrivateEmailDomains, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {TravelSettings} from '@src/types/lodex/people/Profile';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

export interface Traveler {
    primaryLogin?: string;
    settings?: TravelSettings;
    /** The default workspace. */
    policy?: Policy;
    isBlocked: boolean;
    isVerified: boolean;
}

export type BookingStep =
    | {step: 'blocked' | 'needsEmail' | 'publicDomain' | 'needsWorkspace' | 'book' | 'chooseDomain' | 'review'}
    | {step: 'terms' | 'setUp'; domain: string};

/** What stands between somebody and the travel site. The first check that decides counts. */
export function getBookingStep({primaryLogin, settings, policy, isBlocked, isVerified}: Traveler): BookingStep {
    if (isBlocked) {
        return {step: 'blocked'};
    }
    if (!primaryLogin || Str.isSMSLogin(primaryLogin)) {
        return {step: 'needsEmail'};
    }
    const [domain, ...otherDomains] = getAdminsPrivateEmailDomains(policy);
    if (!domain) {
        return {step: 'publicDomain'};
    }
    if (!isPaidGroupPolicy(policy)) {
        return {step: 'needsWorkspace'};
    }
    const {spotnanaCompanyID, associatedTravelDomainAccountID, hasAcceptedTerms} = policy?.travelSettings ?? {};
    const hasCompany = !!(spotnanaCompanyID ?? associatedTravelDomainAccountID);
    // The workspace's own answer comes first, and even false is final. Only when it is null or
    // undefined does the traveler's personal acceptance count, and then only with a company
    // present.
    if (hasAcceptedTerms ?? (settings?.hasAcceptedTerms && hasCompany)) {
        return {step: 'book'};
    }
    if (hasCompany) {
        return {step: 'terms', domain: CONST.TRAVEL.DEFAULT_DOMAIN};
    }
    if (!isVerified) {
        return {step: 'review'};
    }
    return otherDomains.length > 0 ? {step: 'chooseDomain'} : {step: 'setUp', domain};
}
