import {getOptionalPage} from './navigators/pages';

/** Whether an area has registered a page for a screen. */
export const hasPage = (screen: string) => !!getOptionalPage(screen);
