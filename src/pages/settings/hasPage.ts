import * as areas from './screens';
import type {SettingsMenuItem} from './types';

const pages = new Set(Object.values(areas).flatMap((area) => Object.keys(area)));

/** Whether an entry leads somewhere: a menu leaves out those whose page this client does not have. */
export const hasPage = ({screenName}: SettingsMenuItem) => !screenName || pages.has(screenName);
