/*
 * Runs isTrappedScreen for screens of different layouts, on a wide and a narrow window, and
 * compares both answers at once.
 */
import {expect, it} from 'vitest';
import CONST from '@src/constants/CONST';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {isTrappedScreen} from './trappedScreens';

it.each([
    ['a report', SCREENS.REPORT, {wide: false, narrow: true}],
    ['a sidebar', SCREENS.SETTINGS.ROOT, {wide: false, narrow: false}],
    ['a whole tab', NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, {wide: false, narrow: false}],
    ['a tab of the expense creation', CONST.TAB_REQUEST.MANUAL, {wide: true, narrow: true}],
    ['a pane', SCREENS.REPORT_DETAILS.ROOT, {wide: true, narrow: true}],
])('traps the focus in %s as its layout asks', (_, name, expected) => {
    // The argument false asks for the wide window: a report is free there, but trapped with true.
    expect({wide: isTrappedScreen(name, false), narrow: isTrappedScreen(name, true)}).toEqual(expected);
});
