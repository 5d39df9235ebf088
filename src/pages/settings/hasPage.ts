import {securityPages, settingsPages} from './screens';
import type {SettingsMenuItem} from './types';

const pages = {...settingsPages, ...securityPages};

/** Whether an entry leads somewhere: a menu leaves out those whose page this client does not have. */
export const hasPage = ({screenName}: SettingsMenuItem) => !screenName || screenName in pages;
