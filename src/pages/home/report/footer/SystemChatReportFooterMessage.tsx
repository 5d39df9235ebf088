/*
 * Shows one of two phrases below the chat of system messages. Users who chose to manage a team get
 * a link to an admins room, the others get the default phrase. The room's ID comes from the stored
 * workspaces, and with that ID the room itself is read for its name.
 */
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {environmentURL} from '@src/libs/platform/Environment';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {FooterBanner} from './FooterBanner';

/**
 * The active workspace comes first and is not put through isManaged; the search runs only when it
 * is not among the stored ones. The search passes over workspaces that have no admins room, that
 * the user does not administer or whose deletion is pending.
 */
const findAdminsRoomID = (policies: Record<string, Policy | undefined> | undefined, activePolicyID: string | undefined) => {
    const active = policies?.[`${LODEXKEYS.DARUZUZION.POLICY}${activePolicyID}`];
    const isManaged = (policy: Policy | undefined) =>
        !!policy?.chatReportIDAdmins && isPolicyAdmin(policy) && policy.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return (active ?? Object.values(policies ?? {}).find(isManaged))?.chatReportIDAdmins;
};

/** Nobody answers in the chat of system messages: this leads to who does. */
export function SystemChatReportFooterMessage() {
    const {translateHTML} = useLocalize();
    const consult = useRule();
    const [choice] = useLodex(LODEXKEYS.ONBOARDING_PURPOSE_SELECTED);
    const [activePolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const adminsRoomID = consult(() => findAdminsRoomID(policies, activePolicyID));
    // A hook has to run on each render, so -1 takes the place of the ID when no room was found. If
    // the key holds no report, the name falls back to the constant below.
    const [adminsRoom] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${adminsRoomID ?? -1}`, {allowDynamicKey: true});
    // One slash at the end of the base address is taken off, because the template adds its own.
    const html =
        choice === CONST.ONBOARDING_CHOICES.MANAGE_TEAM
            ? translateHTML('systemChatFooterMessage.newDeckManageTeam', {
                  adminReportName: adminsRoom?.reportName ?? CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS,
                  href: `${environmentURL.replace(/\/$/, '')}/${ROUTES.REPORT_WITH_ID.getRoute(adminsRoomID ?? -1)}`,
              })
            : translateHTML('systemChatFooterMessage.default');
    return (
        <FooterBanner icon={icons['chat-bubble']}>
            <RenderHTML html={html} />
        </FooterBanner>
    );
}
