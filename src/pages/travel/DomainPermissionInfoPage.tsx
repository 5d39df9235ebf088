/*
 * Explains in two paragraphs the travel restriction that concerns a domain, with a button that
 * closes the flow. Nothing can be changed here.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PageProps} from '@src/libs/Navigation/types';
import {CloseFlowButton} from './CloseFlowButton';
import {TravelPane} from './TravelPane';

/**
 * The domain comes from the route; if it is absent, '' goes into the sentence and the page still
 * renders.
 */
export default function DomainPermissionInfoPage({route}: PageProps) {
    const {translate, translateHTML} = useLocalize();
    return (
        <TravelPane testID="DomainPermissionInfoPage" title={translate('travel.domainPermissionInfo.title')} footer={<CloseFlowButton />}>
            <RenderHTML html={translateHTML('travel.domainPermissionInfo.restriction', {domain: route.params?.domain ?? ''})} />
            <RenderHTML html={translateHTML('travel.domainPermissionInfo.accountantInvitation')} />
        </TravelPane>
    );
}
