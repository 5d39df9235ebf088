/*
 * Asks which features a team wants and finishes onboarding with the answer. The features shown as
 * selected are worked out on each render from what the user has picked, laid over a proposal based
 * on earlier answers. Submitting first makes sure that those earlier answers exist, then either
 * joins the user to a workspace they already manage or creates one with the chosen features.
 */
import Lodex from '@lodex';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import {createOnboardingWorkspace, getOnboardingWorkspace, setOnboardingFeature} from '@src/libs/actions/onboarding';
import Navigation from '@src/libs/Navigation/Navigation';
import {getActiveAdminWorkspaces, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import {Choices} from './parts/Choices';
import {OnboardingStep} from './parts/OnboardingStep';
import {Picture} from './parts/Picture';
import {useOnboarding} from './parts/useOnboarding';

const {MORE_FEATURES} = CONST.POLICY;
const {ARE_CONNECTIONS_ENABLED} = MORE_FEATURES;

const POPULAR = [
    {id: MORE_FEATURES.ARE_CATEGORIES_ENABLED, name: 'categories', picture: 'FolderOpen'},
    {id: ARE_CONNECTIONS_ENABLED, name: 'connections', picture: 'Accounting'},
    {id: MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED, name: 'companyCards', picture: 'CreditCardsNew'},
    {id: MORE_FEATURES.ARE_WORKFLOWS_ENABLED, name: 'workflows', picture: 'Workflows'},
] as const;

/** Only what a new workspace can have without a change of plan. */
const FURTHER = [
    {id: MORE_FEATURES.ARE_TAGS_ENABLED, name: 'tags', picture: 'Tag'},
    {id: MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED, name: 'distanceRates', picture: 'PinkCar'},
    {id: MORE_FEATURES.ARE_INVOICES_ENABLED, name: 'invoices', picture: 'InvoiceBlue'},
    {id: MORE_FEATURES.ARE_TAXES_ENABLED, name: 'taxes', picture: 'MoneyWings'},
] as const;

/**
 * Titles are keys under onboarding.interestedFeatures, and serve as React keys as well, so they
 * must differ.
 */
const SECTIONS = [
    {title: 'featuresAlreadyEnabled', features: POPULAR},
    {title: 'featureYouMayBeInterestedIn', features: FURTHER},
] as const;

/** The last question for somebody with a team. Its answer becomes their workspace. */
export default function BaseOnboardingInterestedFeatures() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {purpose, person, email, finish} = useOnboarding();
    const [companySize] = useLodex(LODEXKEYS.ONBOARDING_COMPANY_SIZE);
    const [software] = useLodex(LODEXKEYS.ONBOARDING_USER_REPORTED_INTEGRATION);
    const consult = useRule();
    // The first paid group workspace that the user administers, or undefined. One with a pending
    // 'add' is passed over, so a workspace that is still being created does not count as one they
    // already had.
    const managedPolicyID = consult(
        () =>
            getActiveAdminWorkspaces(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY), email).find(
                (policy) => isPaidGroupPolicy(policy) && policy.pendingAction !== 'add',
            )?.id,
    );
    const [picked] = useLodex(LODEXKEYS.ONBOARDING_FEATURES);
    // The answer 'none' becomes undefined, so that it neither proposes connections nor is reported
    // as an integration.
    const integration = software === 'none' ? undefined : software;
    // Popular features are proposed by default, connections only when the user named some
    // software. Further features start unselected.
    const isProposed = (id: string) => POPULAR.some((feature) => feature.id === id) && (id !== ARE_CONNECTIONS_ENABLED || !!integration);
    // An explicit pick, false included, beats the proposal because ?? falls through only on null
    // and undefined. With no picks and no software, categories, company cards and workflows are
    // selected; unticking workflows stores false and leaves two.
    const selected: string[] = [...POPULAR, ...FURTHER].map(({id}) => id).filter((id) => picked?.[id] ?? isProposed(id));

    // Stores the opposite of what is shown now, so the first click on a proposed feature turns it
    // off.
    const handleFeatureSelect = (id: string) => setOnboardingFeature(id, !selected.includes(id));

    const submit = () => {
        // Somebody can arrive here without the earlier answers. The purpose is asked for first,
        // then the company size, and nothing is created until both are known.
        if (!purpose || !companySize) {
            Navigation.navigate((purpose ? ROUTES.ONBOARDING_EMPLOYEES : ROUTES.ONBOARDING_PURPOSE).getRoute());
            return;
        }
        // Unticking connections also withdraws the software that was named earlier.
        const userReportedIntegration = selected.includes(ARE_CONNECTIONS_ENABLED) ? integration : undefined;
        finish(async () => {
            const answers = {engagementChoice: purpose, companySize, userReportedIntegration};
            // Who has been made an admin of a workspace meanwhile needs no second one.
            if (managedPolicyID && !getOnboardingWorkspace()) {
                // The picked features are left out here, since they are not applied to a workspace
                // that exists already. If onboarding has a workspace of its own, this branch is
                // skipped and the call below is made instead.
                return {...answers, onboardingPolicyID: managedPolicyID};
            }
            // engagementChoice comes after the spread and so overrides the user's purpose for the
            // workspace; the answers returned below keep the original one. featuresMap lists all
            // eight features with true or false, so the ones turned off are stated too.
            const {policyID, adminsChatReportID} = await createOnboardingWorkspace({
                ...answers,
                engagementChoice: CONST.ONBOARDING_CHOICES.MANAGE_TEAM,
                currency: person.localCurrencyCode,
                featuresMap: [...POPULAR, ...FURTHER].map(({id}) => ({id, enabled: selected.includes(id)})),
            });
            return {...answers, onboardingPolicyID: policyID, adminsChatReportID, selectedInterestedFeatures: selected};
        });
    };

    return (
        <OnboardingStep
            progress={90}
            title={translate('onboarding.interestedFeatures.title')}
            onBack={() => Navigation.goBack(ROUTES.ONBOARDING_ACCOUNTING.route)}
            onContinue={submit}
        >
            <View style={styles.gap4}>
                {SECTIONS.map(({title, features}) => (
                    <View key={title} style={styles.gap2}>
                        <Text style={styles.textLabelSupporting}>{translate(`onboarding.interestedFeatures.${title}`)}</Text>
                        <Choices<string>
                            canSelectMultiple
                            isPaired
                            label={translate(`onboarding.interestedFeatures.${title}`)}
                            choices={features.map(({id, name, picture}) => ({
                                value: id,
                                text: translate(`workspace.moreFeatures.${name}.title`),
                                picture: <Picture name={picture} />,
                            }))}
                            selected={selected}
                            onSelect={handleFeatureSelect}
                        />
                    </View>
                ))}
            </View>
        </OnboardingStep>
    );
}
