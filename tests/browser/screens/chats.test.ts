/*
 * Tours the stops that belong neither to workspaces nor to the account.
 */
import {getStopsOf} from './addresses';
import {testScreens} from './tour';

testScreens(getStopsOf('chats'));
