/** The test pages are built with their own folder as the root, so this is the only area that their navigators find. */
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import type {AreaPages} from '@src/libs/Navigation/navigators/createPageTable';

const listNames = (names: string | object): string[] => (typeof names === 'string' ? [names] : Object.values(names).flatMap(listNames));

const PlainPage = () => null;

export const plainPages: AreaPages = Object.fromEntries(
    listNames([NAVIGATORS, SCREENS]).map((name) => [name, async () => ({default: PlainPage})]),
);
