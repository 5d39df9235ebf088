import {NavigationRouteContext} from '@react-navigation/core';
import {use, useEffect} from 'react';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import Navigation from '@src/libs/Navigation/Navigation';
import {useDomain} from './useDomain';

const IN_LIST = {verify: ROUTES.WORKSPACES_VERIFY_DOMAIN, verified: ROUTES.WORKSPACES_DOMAIN_VERIFIED};
const IN_SAML = {verify: ROUTES.DOMAIN_VERIFY, verified: ROUTES.DOMAIN_VERIFIED};

/** The two steps open from the list of workspaces or from the single sign-on page. Each gives way to the other when the domain is at that one. */
export function useVerificationStep(step: 'verify' | 'verified') {
    const state = useDomain();
    const screen = use(NavigationRouteContext)?.name;
    const isInSaml = screen === SCREENS.DOMAIN.VERIFY || screen === SCREENS.DOMAIN.VERIFIED;
    const dueStep = state.domain?.validated ? 'verified' : 'verify';
    const dueRoute = state.isAdmin && dueStep !== step ? (isInSaml ? IN_SAML : IN_LIST)[dueStep].getRoute(state.accountID) : undefined;

    useEffect(() => {
        if (dueRoute) {
            Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(dueRoute, {forceReplace: true}));
        }
    }, [dueRoute]);

    return {...state, isInSaml};
}
