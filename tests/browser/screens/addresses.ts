/*
 * Turns the patterns of the navigation config into addresses that can be opened. The rows that fit
 * a pattern are merged, its parameters are filled in from them, and the result is stored with the
 * situation and steps that the screen needs. This runs once on import, so a required parameter
 * without a value stops any test file that imports the list. The list is then split into areas by
 * how an address begins.
 */
import {normalizedConfigs} from '@src/libs/Navigation/linkingConfig/normalizedConfigs';
import {ROWS, USUAL_VALUES} from './rows';
import type {Row} from './rows';
import {OWNER} from './situations';
import type {Situation} from './situations';

export interface Stop extends Omit<Row, 'values' | 'query'> {
    screen: string;
    address: string;
    situation: Situation;
}

/** Every screen that has an address, each with one that shows it. A screen that is added comes in by itself. */
export const STOPS: Stop[] = Object.values(normalizedConfigs).flatMap((config) => {
    // Navigators only hold other screens, so they get no stop of their own.
    if (!config || config.screen.endsWith('Navigator')) {
        return [];
    }
    const {screen, pattern} = config;
    const rows = ROWS.flatMap(([expression, row]) => (expression.test(pattern) ? [row] : []));
    // Values are merged apart from the rest, name by name. Merging whole rows would let the values
    // of a later row replace those of an earlier one altogether.
    const own: Row['values'] = Object.assign({}, ...rows.map(({values}) => values));
    // Object.assign copies undefined as well, so a later row with "before: undefined" takes away
    // an earlier step.
    const {query, situation = OWNER, ...row}: Row = Object.assign({}, ...rows);
    const path = pattern.replaceAll(/:(\w+)(\?)?/g, (_, name: string, isOptional?: string) => {
        // An optional parameter that no row names is left out, even if there is a usual value for
        // it.
        const value = own?.[name] ?? (isOptional ? '' : USUAL_VALUES[name]);
        if (value === undefined) {
            throw new Error(`rows.ts has no value for :${name} in ${pattern}`);
        }
        return encodeURIComponent(value);
    });
    // A left-out parameter at the end leaves its slash behind, so "a/:b?" first becomes "a/" and
    // then "a".
    return [{...row, screen, situation, address: path.replace(/\/+$/, '') + (query ? `?${query}` : '')}];
});

/** The areas are toured side by side. */
export const getStopsOf = (area: 'workspaces' | 'account' | 'chats') =>
    STOPS.filter(({address}) => {
        if (address.startsWith('workspaces')) {
            return area === 'workspaces';
        }
        // Whatever fits no other area counts as a chat, so no stop is lost between the areas.
        return area === (/^(settings|onboarding|bank-account|travel|debug)/.test(address) ? 'account' : 'chats');
    });
