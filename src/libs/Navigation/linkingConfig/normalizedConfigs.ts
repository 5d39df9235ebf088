import {EXTRA_ROUTE_PARAMS} from '@src/constants/ROUTES';
import {config} from './config';

/** One screen that has an address. */
export type ConfigItem = {
    screen: string;
    /** The whole address pattern, ancestors' paths included. */
    pattern: string;
    /** The screen's own path as the tree has it. */
    path: string;
    /** Names from the top of the tree down to this screen. */
    routeNames: string[];
    parse?: Record<string, (value: string) => unknown>;
};

export type TreeEntry =
    | string
    | {
          path?: string;
          exact?: boolean;
          parse?: Record<string, (value: string) => unknown>;
          initialRouteName?: string;
          screens?: Tree;
      };

export type Tree = {[screen: string]: TreeEntry | undefined};

export type InitialRoute = {initialRouteName: string; parentScreens: string[]};

/** Joins pieces of a path; slashes never double. */
function joinPaths(...parts: string[]): string {
    return parts
        .flatMap((part) => part.split('/'))
        .filter(Boolean)
        .join('/');
}

function createConfigItem(screen: string, routeNames: string[], pattern: string, path: string, parse?: ConfigItem['parse']): ConfigItem {
    return {screen, pattern: joinPaths(pattern), path, routeNames: [...routeNames], ...(parse && {parse})};
}

/** The items of a screen and of everything below it; a level's own item comes first. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function createNormalizedConfigs(
    screen: string,
    screens: Tree,
    routeNames: string[],
    initials: InitialRoute[],
    parentScreens: string[],
    parentPattern?: string,
): ConfigItem[] {
    const names = [...routeNames, screen];
    const parents = [...parentScreens, screen];
    const entry = screens[screen];
    if (entry === undefined) {
        return [];
    }
    if (typeof entry === 'string') {
        return [createConfigItem(screen, names, parentPattern ? joinPaths(parentPattern, entry) : entry, entry)];
    }

    const items: ConfigItem[] = [];
    let pattern = parentPattern;
    if (entry.path !== undefined) {
        pattern = entry.exact ? entry.path : joinPaths(parentPattern ?? '', entry.path);
        items.push(createConfigItem(screen, names, pattern, entry.path, entry.parse));
    }
    if (entry.screens) {
        if (entry.initialRouteName) {
            initials.push({initialRouteName: entry.initialRouteName, parentScreens: parents});
        }
        for (const child of Object.keys(entry.screens)) {
            items.push(...createNormalizedConfigs(child, entry.screens, names, initials, parents, pattern));
        }
    }
    return items;
}

const tree = config.screens as Tree;

/** Every screen with an address, by its name. */
export const normalizedConfigs: Record<string, ConfigItem | undefined> = Object.fromEntries(
    Object.keys(tree)
        .flatMap((screen) => createNormalizedConfigs(screen, tree, [], [], []))
        .map((item) => [item.screen, item]),
);

/** Names of the parameters that a screen's address carries, with those of its query when asked for. */
export function getParamsFromRoute(screen: string, shouldIncludeExtraParams = false): string[] {
    const pattern = normalizedConfigs[screen]?.pattern;
    if (!pattern) {
        return [];
    }
    const names = pattern.match(/(?<=[:?&])\w+(?=[/=?&]|$)/g) ?? [];
    return shouldIncludeExtraParams ? [...new Set([...names, ...(EXTRA_ROUTE_PARAMS[screen] ?? [])])] : names;
}
