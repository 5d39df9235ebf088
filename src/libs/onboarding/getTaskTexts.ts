import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {translateLocal} from '@src/libs/formats/Localize';
import {environmentURL} from '@src/libs/platform/Environment';
import type {OnboardingAccounting} from '@src/types/lodex/Onboarding';
import type {TaskTexts} from './onboardingMessages';

/** The service has no walkthrough videos, and a player that plays nothing helps nobody. */
const VIDEO = /\n*!\[[^\]]*\]\([^)]*\.mp4\)/g;

const linkTo = (route: string) => `${environmentURL}/${route}`;

/** The title and description of a task in markdown, with links into the workspace. */
export function getTaskTexts(texts: TaskTexts, policyID = '', integration: OnboardingAccounting = 'other') {
    const values = {
        integrationName: CONST.ONBOARDING_ACCOUNTING_MAPPING[integration],
        // For an employee without a workspace, the test drive is a test expense for their boss.
        testDriveURL: linkTo(
            texts === 'testDriveEmployeeTask' && !policyID ? ROUTES.TEST_DRIVE_MODAL_ROOT.route : ROUTES.TEST_DRIVE_DEMO_ROOT,
        ),
        workspaceConfirmationLink: linkTo(ROUTES.WORKSPACE_NEW),
        workspaceSettingsLink: linkTo(ROUTES.WORKSPACE_OVERVIEW.getRoute(policyID)),
        workspaceAccountingLink: linkTo(ROUTES.POLICY_ACCOUNTING.getRoute(policyID)),
        workspaceCategoriesLink: linkTo(ROUTES.WORKSPACE_CATEGORIES.getRoute(policyID)),
        workspaceTagsLink: linkTo(ROUTES.WORKSPACE_TAGS.getRoute(policyID)),
        workspaceMembersLink: linkTo(ROUTES.WORKSPACE_MEMBERS.getRoute(policyID)),
        workspaceMoreFeaturesLink: linkTo(ROUTES.WORKSPACE_MORE_FEATURES.getRoute(policyID)),
        corporateCardLink: linkTo(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID)),
    };
    // Each text takes what it needs of the one record.
    const translate = translateLocal as unknown as (
        key: `onboarding.tasks.${TaskTexts}.${'title' | 'description'}`,
        parameters: typeof values,
    ) => string;
    return {
        title: translate(`onboarding.tasks.${texts}.title`, values),
        description: translate(`onboarding.tasks.${texts}.description`, values).replaceAll(VIDEO, ''),
    };
}
