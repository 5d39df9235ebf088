import {APP_VERSION} from '@src/constants/APP_VERSION';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import {isInternalTestBuild} from '@src/libs/platform/Environment';

const FLAVORS: Partial<Record<string, string>> = {
    [CONST.ENVIRONMENT.DEV]: ' Develop',
    [CONST.ENVIRONMENT.ADHOC]: ' Ad-Hoc',
};

/** The version as people quote it: with what kind of build it is, unless it is the one that everybody gets. */
export function getVersionLabel(): string {
    const change = isInternalTestBuild() ? ` PR:${CONST.PULL_REQUEST_NUMBER}` : '';
    return `${APP_VERSION}${change}${FLAVORS[CONFIG.ENVIRONMENT] ?? ''}`;
}
