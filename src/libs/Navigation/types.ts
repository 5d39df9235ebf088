import type {ParamListBase, Route, StackNavigationState} from '@react-navigation/core';

/** A state as the container holds it, or one that was parsed and has no keys yet. */
export type AnyState = {
    key?: string;
    index?: number;
    routes: AnyRoute[];
};

export type RootState = StackNavigationState<ParamListBase>;

/** A route that may lack its key and may hold a nested state. */
export type AnyRoute = {
    key?: string;
    name: string;
    params?: object;
    path?: string;
    state?: AnyState;
    /** How often a view was brought back to the top by its tab. */
    visit?: number;
};

export type NavigateOptions = {
    /** Puts the target in the place of the screen shown now. */
    forceReplace?: boolean;
};

export type GoBackOptions = {
    /** Without it, the last screen of the target's name is good enough, whatever it shows. */
    compareParams?: boolean;
};

/** What every page gets. Parameters come from an address, so they are texts. */
export type PageProps<Params extends object = Record<string, string | undefined>> = {
    route: Route<string, Params>;
};
