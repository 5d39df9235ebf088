/*
 * Asks the user to accept the travel terms for a domain and sends the acceptance. Pressing the
 * button runs accept, which first checks the box, then waits for queued writes, then sends the
 * request and picks the next page from the answer. Local state tracks the box and the waiting,
 * while the errors and a second loading flag come from the stored provisioning state. Each outcome
 * that is handled here clears that stored state before it moves on.
 */
import {useEffect, useState} from 'react';
import {Text} from '@src/components/controls/Text';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useActivePolicy} from '@src/hooks/travel/useActivePolicy';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {acceptSpotnanaTerms, cleanupTravelProvisioningSession, openTravelDeckLink} from '@src/libs/actions/travel';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {waitForWrites} from '@src/libs/server/Network/SequentialQueue';
import {TravelPane} from './TravelPane';

/**
 * These are compared with the message of the answer, not with its jsonCode.
 */
const {ERROR_ADDITIONAL_VERIFICATION_REQUIRED, ERROR_PERMISSION_DENIED} = CONST.TRAVEL.PROVISIONING;

export default function TravelTermsPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {tell} = useConfirmModal();
    const unlessRestricted = useUnlessRestricted();
    const policy = useActivePolicy();
    const [provisioning] = useLodex(LODEXKEYS.TRAVEL_PROVISIONING);
    const [isAgreed, setIsAgreed] = useState(false);
    // Keeps the checkbox error hidden until the first press. It is never reset, so unticking the
    // box after a try brings the error back at once.
    const [hasTried, setHasTried] = useState(false);
    // Covers the wait for earlier writes as well as the request itself, a span that the stored
    // isLoading flag need not cover.
    const [isSending, setIsSending] = useState(false);
    const domain = route.params?.domain ?? CONST.TRAVEL.DEFAULT_DOMAIN;
    const error = getLatestErrorMessage(provisioning?.errors);
    // A window that was closed in the middle of a request has left it loading
    useEffect(cleanupTravelProvisioningSession, []);

    const accept = async () => {
        setHasTried(true);
        if (!isAgreed) {
            return;
        }
        // The workspace's address may still be on its way
        setIsSending(true);
        // The acceptance must not overtake writes that are still queued, such as the address saved
        // by WorkspaceAddressForTravelPage just before it leads here.
        await waitForWrites();
        // A rejected request and an empty answer both become an empty object, so jsonCode and
        // message are undefined and none of the branches below runs. The user then stays on this
        // page, where the button works again and any stored error is shown.
        const {jsonCode, message} = (await acceptSpotnanaTerms(domain).catch(() => undefined)) ?? {};
        setIsSending(false);
        if (jsonCode === CONST.JSON_CODE.SUCCESS) {
            // The stored state is cleared and the page left before the travel site is opened, so
            // the user finds the trips page on coming back.
            cleanupTravelProvisioningSession();
            Navigation.goBack(ROUTES.TRAVEL_MY_TRIPS);
            await openTravelDeckLink(policy?.id);
        } else if (message === ERROR_PERMISSION_DENIED) {
            cleanupTravelProvisioningSession();
            Navigation.navigate(ROUTES.TRAVEL_DOMAIN_PERMISSION_INFO.getRoute(domain));
        } else if (message === ERROR_ADDITIONAL_VERIFICATION_REQUIRED) {
            cleanupTravelProvisioningSession();
            tell({title: translate('travel.verifyCompany.title'), prompt: translate('travel.verifyCompany.message')});
        }
    };
    // The button shows as loading while either flag is set. The submit handler goes through
    // unlessRestricted, which stands between the press and accept.
    const footer = (
        <FormSubmitWithAlert
            buttonText={translate('common.continue')}
            isLoading={isSending || provisioning?.isLoading}
            isAlertVisible={!!error}
            message={error}
            onSubmit={unlessRestricted(() => void accept())}
        />
    );
    return (
        <TravelPane testID="TravelTermsPage" title={translate('travel.termsAndConditions.header')} footer={footer}>
            <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                {translate('travel.termsAndConditions.title')}
            </Text>
            <RenderHTML html={translateHTML('travel.termsAndConditions.subtitle')} />
            <CheckboxWithLabel
                label={translate('travel.termsAndConditions.label')}
                value={isAgreed}
                onInputChange={setIsAgreed}
                errorText={hasTried && !isAgreed ? translate('travel.termsAndConditions.error') : ''}
            />
        </TravelPane>
    );
}
