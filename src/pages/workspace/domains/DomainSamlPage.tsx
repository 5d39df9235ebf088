/*
 * Shows one of two states, depending on whether the domain has been validated: a confirmation with
 * its name, or a list of what SAML offers with a button that leads to verification. DomainFrame
 * deals with loading and access before either appears.
 */
import {ScrollView} from '@src/components/controls/ScrollView';
import {FeatureList} from '@src/components/lists/FeatureList';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {DomainFrame} from './DomainFrame';
import {useDomain} from './useDomain';

/**
 * An upper limit, not a fixed width: the feature list shrinks with a narrower screen and stops
 * growing at this value.
 */
const CARD_WIDTH = 640;

/** What single sign-on offers a domain, and the way to the verification that it needs. */
export default function DomainSamlPage() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    // Decides about the back button alone. In the wide layout the sidebar stays in view, so there
    // is nothing to go back to.
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {accountID, domain, domainName} = useDomain();
    // The names asked for here are the ones read from pictures below, so a new illustration has to
    // be added in both places. Both states are covered by one call, since a hook must not be
    // called conditionally.
    const pictures = useMemoizedLazyIllustrations(['LockClosedOrange', 'LockOpen', 'Stopwatch', 'CheckmarkCircle']);
    // A domain that is missing, or that has no validated flag, counts as not validated and gets
    // the feature list. The button passes the account ID on, so verification opens for this same
    // domain; once the flag is set, the page switches to the confirmation on its next render.
    return (
        <DomainFrame
            testID="DomainSamlPage"
            title={translate('domain.saml')}
            shouldShowBackButton={shouldUseNarrowLayout}
            onBackButtonPress={Navigation.popToSidebar}
        >
            {domain?.validated ? (
                <ConfirmationPage
                    illustration={pictures.CheckmarkCircle}
                    heading={translate('domain.domainVerified.title')}
                    description={domainName}
                />
            ) : (
                <ScrollView style={styles.flex1} contentContainerStyle={[styles.p5, {maxWidth: CARD_WIDTH}]}>
                    <FeatureList
                        title={translate('domain.samlFeatureList.title')}
                        renderSubtitle={() => (
                            <RenderHTML style={styles.mt2} html={translateHTML('domain.samlFeatureList.subtitle', {domainName})} />
                        )}
                        menuItems={[
                            {icon: pictures.Stopwatch, translationKey: 'domain.samlFeatureList.fasterAndEasierLogin'},
                            {icon: pictures.LockClosedOrange, translationKey: 'domain.samlFeatureList.moreSecurityAndControl'},
                            {icon: pictures.LockOpen, translationKey: 'domain.samlFeatureList.onePasswordForAnything'},
                        ]}
                        ctaText={translate('domain.verifyDomain.title')}
                        onCtaPress={() => Navigation.navigate(ROUTES.DOMAIN_VERIFY.getRoute(accountID))}
                    />
                </ScrollView>
            )}
        </DomainFrame>
    );
}
