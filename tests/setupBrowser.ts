/*
 * Lets `vi.waitFor` and `vi.waitUntil` wait 60 seconds by default.
 */
import {BROWSER_PATIENCE, bePatient} from './patience';

bePatient(BROWSER_PATIENCE);
