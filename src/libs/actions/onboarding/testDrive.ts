import Lodex, {mergeUpdate} from '@lodex';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {completeTask} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {isInvitedEmployee} from '@src/libs/onboarding/getTestDriveURL';
import {getReport, isAdminRoom} from '@src/libs/reports/ReportUtils';
import {makeRequestWithSideEffects, optimisticMerge, write} from '@src/libs/server/API';
import type {IntroSelected} from '@src/types/lodex/Onboarding';
import type {Report} from '@src/types/lodex/reports/Report';

const {NVP_ONBOARDING, NVP_TRY_NEW_DECK} = LODEXKEYS;
const {MANAGE_TEAM, TEST_DRIVE_RECEIVER, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;
const TOURING_CHOICES = new Set<string | undefined>([MANAGE_TEAM, TEST_DRIVE_RECEIVER, TRACK_WORKSPACE]);

/** Opens the tour, or the offer to send a test expense for somebody who has yet to win their boss over. */
export function startTestDrive(introSelected: IntroSelected | undefined, hasSeenTour: boolean, isUserPaidPolicyMember: boolean) {
    const goesToTour =
        hasSeenTour || isUserPaidPolicyMember || TOURING_CHOICES.has(introSelected?.choice) || isInvitedEmployee(introSelected);
    Navigation.setNavigationActionToMicrotaskQueue(() =>
        Navigation.navigate(goesToTour ? ROUTES.TEST_DRIVE_DEMO_ROOT : ROUTES.TEST_DRIVE_MODAL_ROOT.route),
    );
}

/** The test drive has been offered, whatever the answer will be. */
export function dismissTestDriveModal() {
    void Lodex.merge(NVP_ONBOARDING, {testDriveModalDismissed: true});
}

/** The tour is no longer offered. Not everybody has been set the task that it ticks. */
export function setSelfTourViewed() {
    if (!Lodex.getCached(NVP_ONBOARDING)?.selfTourViewed) {
        void write(WRITE_COMMANDS.SELF_TOUR_VIEWED, {}, optimisticMerge(NVP_ONBOARDING, {selfTourViewed: true}));
    }
}

/** A task in an archived chat can no longer be ticked; the tour counts as seen all the same. */
export function completeTestDriveTask(task: Report, isParentArchived: boolean) {
    setSelfTourViewed();
    if (!isParentArchived) {
        completeTask(task);
    }
}

/** The chat with the user's first tasks, when that is the admins room of their workspace. */
export function getOnboardingAdminsRoomID(): string | undefined {
    const chat = getReport(Lodex.getCached(NVP_ONBOARDING)?.chatReportID);
    return isAdminRoom(chat) ? chat?.reportID : undefined;
}

/** Whether a test expense may go to this address: not to somebody who has a workspace already. */
export async function verifyTestDriveRecipient(email: string): Promise<'accepted' | 'ownsWorkspace' | 'failed'> {
    const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.VERIFY_TEST_DRIVE_RECIPIENT, {email}).catch(
        () => undefined,
    );
    if (response?.jsonCode !== CONST.JSON_CODE.SUCCESS) {
        return 'failed';
    }
    return response.ownsWorkspace ? 'ownsWorkspace' : 'accepted';
}

/** Somebody who came over from the older product has read the welcome. */
export function completeHybridAppOnboarding() {
    const optimisticData = [mergeUpdate(NVP_TRY_NEW_DECK, {classicRedirect: {completedHybridAppOnboarding: true}})];
    // Should the service not hear of it, the welcome comes once more at a later start.
    void makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.COMPLETE_HYBRID_APP_ONBOARDING, {}, {optimisticData}).catch(
        () => undefined,
    );
}
