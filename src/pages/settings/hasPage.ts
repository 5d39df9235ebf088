import {getOptionalPage} from '@src/libs/Navigation/navigators/pages';
import type {SettingsMenuItem} from './types';

/** Whether an entry leads somewhere: a menu leaves out those whose page this client does not have. */
export const hasPage = ({screenName}: SettingsMenuItem) => !screenName || !!getOptionalPage(screenName);
