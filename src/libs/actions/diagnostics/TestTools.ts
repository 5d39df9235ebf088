import {throttle} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {getBrowser, isChromeIOS} from '@src/libs/platform/device/Browser';
import Navigation from '@src/libs/Navigation/Navigation';
import {close} from '@src/libs/actions/interface/ModalActions';

const {TEST_TOOLS_MODAL_THROTTLE_TIME} = CONST.TIMING;
const TEST_DRIVE = 'test-drive';

function open() {
    // What was shown before has to leave first.
    setTimeout(() => {
        Navigation.navigate(`${ROUTES.TEST_TOOLS_MODAL}?backTo=${encodeURIComponent(Navigation.getActiveRoute())}`);
    }, CONST.MODAL.ANIMATION_TIMING.DEFAULT_IN);
}

/** Opens the tools for testers, or closes them. Quick presses count once. */
export const toggleTestToolsModal = throttle(
    () => {
        const route = Navigation.getActiveRoute();
        if (route.includes(ROUTES.TEST_TOOLS_MODAL)) {
            const backTo = new URLSearchParams(route.split('?')[1]).get('backTo');
            Navigation.goBack(backTo ?? undefined);
        } else if (route.includes(TEST_DRIVE)) {
            Navigation.goBack();
            open();
        } else {
            close(open);
        }
    },
    TEST_TOOLS_MODAL_THROTTLE_TIME,
    {edges: ['leading']},
);

/** Whether this browser can record what the client is busy with. */
export const shouldShowProfileTool = () => !['safari', 'firefox'].includes(getBrowser()) && !isChromeIOS();
