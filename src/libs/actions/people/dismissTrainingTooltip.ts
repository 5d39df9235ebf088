/*
 * Tells the service which hint was dismissed and how, 'x' for closed and 'click' for followed, and
 * at once merges the same with the time under the hint's name, beside other hints.
 */
import {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {write} from '@src/libs/server/API';

/** A hint that has been followed, or closed, does not come again. */
export function dismissTrainingTooltip(name: string, isClosed = false) {
    const dismissedMethod = isClosed ? 'x' : 'click';
    void write(
        WRITE_COMMANDS.DISMISS_PRODUCT_TRAINING,
        {name, dismissedMethod},
        {optimisticData: [mergeUpdate(LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING, {[name]: {timestamp: getDBTime(), dismissedMethod}})]},
    );
}
