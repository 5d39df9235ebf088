import {publicStacks} from './public';
import {chatStacks} from './chat';
import {expensesStacks} from './expenses';
import {searchStacks} from './search';
import {settingsStacks} from './settings';
import {workspacesStacks} from './workspaces';
import {accountingStacks} from './accounting';
import {travelStacks} from './travel';
import {debugStacks} from './debug';

/** All stacks of the right-hand pane: `SCREENS.RIGHT_MODAL` key, then screen name, then path template. */
export const RIGHT_MODAL_STACKS = {
    ...publicStacks,
    ...chatStacks,
    ...expensesStacks,
    ...searchStacks,
    ...settingsStacks,
    ...workspacesStacks,
    ...accountingStacks,
    ...travelStacks,
    ...debugStacks,
} as const;
