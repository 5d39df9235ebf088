/*
 * Chooses between the two test drive offers by the choice stored at onboarding: managing a team or
 * tracking a workspace gives the admin one, anything else the employee one.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {AdminTestDriveModal} from './AdminTestDriveModal';
import {EmployeeTestDriveModal} from './EmployeeTestDriveModal';

const {MANAGE_TEAM, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;

export default function TestDriveModal() {
    const [introSelected, {status}] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    // Waiting avoids showing the employee offer before the choice is known.
    if (status === 'loading') {
        return null;
    }
    return introSelected?.choice === MANAGE_TEAM || introSelected?.choice === TRACK_WORKSPACE ? (
        <AdminTestDriveModal />
    ) : (
        <EmployeeTestDriveModal />
    );
}
