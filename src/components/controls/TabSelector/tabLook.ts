import {mapValue} from 'motion/react';
import type {MotionValue} from 'motion/react';
import type {ThemeColors} from '@src/styles';

interface TabPlace {
    /** The number of tabs. */
    routesLength: number;
    /** The place of this tab. */
    tabIndex: number;
    /** The places of the tabs that take part in the change. */
    affectedTabs: readonly number[];
    isActive: boolean;
}

interface MovingTabPlace extends TabPlace {
    /** Where the pager stands between the tabs. */
    position: MotionValue<number>;
}

interface TabLook<Value> {
    active: Value;
    inactive: Value;
}

function getLook<Value>({routesLength, tabIndex, affectedTabs, isActive}: TabPlace, look: TabLook<Value>): Value {
    return routesLength <= 1 || (isActive && affectedTabs.includes(tabIndex)) ? look.active : look.inactive;
}

/** Blends the look with the movement of the pager. */
function getMovingLook<Value>({position, ...place}: MovingTabPlace, look: TabLook<Value>): MotionValue<Value> | Value {
    const places = Array.from({length: place.routesLength}, (_, index) => index);
    return places.length > 1
        ? mapValue(
              position,
              places,
              places.map((index) => getLook({...place, isActive: index === place.tabIndex}, look)),
          )
        : look.active;
}

const colorsOf = ({border, appBG}: Pick<ThemeColors, 'border' | 'appBG'>) => ({active: border, inactive: appBG});
const opacitiesOf = (active: boolean) => ({active: active ? 1 : 0, inactive: active ? 0 : 1});

type Themed = {theme: Pick<ThemeColors, 'border' | 'appBG'>};
/** Whether the layer that is drawn in the active look is meant, or the one under it. */
type Layered = {active: boolean};

/** The ground of a tab; with a position it follows the pager. */
export function getTabBackgroundColor(tab: MovingTabPlace & Themed): MotionValue<string> | string;
export function getTabBackgroundColor(tab: TabPlace & Themed & {position?: undefined}): string;
export function getTabBackgroundColor({theme, position, ...place}: TabPlace & Themed & {position?: MotionValue<number>}) {
    return position ? getMovingLook({...place, position}, colorsOf(theme)) : getLook(place, colorsOf(theme));
}

/** The strength of a tab's layer; with a position it follows the pager. */
export function getTabOpacity(tab: MovingTabPlace & Layered): MotionValue<number> | number;
export function getTabOpacity(tab: TabPlace & Layered & {position?: undefined}): number;
export function getTabOpacity({active, position, ...place}: TabPlace & Layered & {position?: MotionValue<number>}) {
    return position ? getMovingLook({...place, position}, opacitiesOf(active)) : getLook(place, opacitiesOf(active));
}
