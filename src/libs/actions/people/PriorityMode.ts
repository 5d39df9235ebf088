import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PriorityMode} from '@src/types/lodex/people/Profile';

/** Chooses whether the inbox lists everything or only what needs attention. A switch that the client makes by itself leaves the screen as it is. */
export function updateChatPriorityMode(value: PriorityMode, automatic = false) {
    write(
        WRITE_COMMANDS.UPDATE_CHAT_PRIORITY_MODE,
        {value, automatic},
        joinUpdates(optimisticMerge(LODEXKEYS.NVP_PRIORITY_MODE, value), optimisticMerge(LODEXKEYS.NVP_TRY_FOCUS_MODE, true)),
    );
    if (!automatic || value !== CONST.PRIORITY_MODE.GSD) {
        Navigation.goBack();
    }
}
