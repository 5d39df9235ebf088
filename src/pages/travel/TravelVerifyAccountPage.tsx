/*
 * Has the user verify their account on the way to travel, then leads on to a stored next step or,
 * without one, to the terms page.
 */
import {VerifyAccountPageBase} from '@src/components/people/VerifyAccount';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLeaveEffect} from '@src/hooks/layout/useLeaveEffect';
import {useLodex} from '@src/hooks/useLodex';
import {setTravelProvisioningNextStep} from '@src/libs/actions/travel';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';

export default function TravelVerifyAccountPage({route}: PageProps) {
    const [provisioning] = useLodex(LODEXKEYS.TRAVEL_PROVISIONING);
    // Resets the stored step to null, so that it does not steer a later visit.
    useLeaveEffect(() => setTravelProvisioningNextStep(null));
    // A stored route wins over the terms page and is opened with Navigation.goOn. Without one,
    // navigate stays undefined and the base page uses its own way of moving on.
    const nextStep = provisioning?.nextStepRoute;
    return (
        <VerifyAccountPageBase
            navigateBackTo={ROUTES.TRAVEL_MY_TRIPS}
            navigateForwardTo={nextStep ?? ROUTES.TRAVEL_TCS.getRoute(route.params?.domain ?? CONST.TRAVEL.DEFAULT_DOMAIN)}
            navigate={nextStep ? Navigation.goOn : undefined}
        />
    );
}
