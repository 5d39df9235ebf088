/*
 * Feeds importsTags one accounting connection at a time and checks that a 'TAG' mapping or an item
 * import counts, wherever that service keeps it in its config.
 */
import {expect, test} from 'vitest';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Connections} from '@src/types/lodex/workspaces/PolicyConnection';
import {importsTags} from './connections';

// The xero row maps a category to 'TAG' and still expects false, because those mappings count only
// while importTrackingCategories is on.
test.each<[Connections, boolean]>([
    [{quickbooksOnline: {config: {syncClasses: 'REPORT_FIELD', syncLocations: 'TAG'}}}, true],
    [{quickbooksDesktop: {config: {mappings: {classes: 'NONE'}}}}, false],
    [{quickbooksDesktop: {config: {importItems: true}}}, true],
    [{xero: {config: {importTrackingCategories: false, mappings: {trackingCategory_1: 'TAG'}}}}, false],
    [{netsuite: {options: {config: {syncOptions: {mapping: {jobs: 'TAG'}}}}}}, true],
    [{intacct: {config: {mappings: {departments: 'DEFAULT', dimensions: [{dimension: 'Region', mapping: 'TAG'}]}}}}, true],
])('a workspace with %j takes tags from there: %s', (connections, isImporting) => {
    expect(importsTags({connections} as Policy)).toBe(isImporting);
});
