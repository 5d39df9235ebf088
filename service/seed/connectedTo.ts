import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {newConnection} from '../commands/accounting/trialCompany';
import {people} from './people';

/** What a workspace has once somebody has connected it to an accounting system. */
export function connectedTo(name: ConnectionName, person: string): Partial<Policy> {
    const exporter = people[person]?.login ?? '';
    const lastSync = {isSuccessful: true, successfulDate: new Date().toISOString()};
    return {areConnectionsEnabled: true, exporter, connections: {[name]: {...newConnection(name, exporter), lastSync}}};
}
