/*
 * Supplies the Dutch questions that ask a user to confirm an action before it goes ahead, naming
 * the accounts, owners and workspaces involved.
 */
import type {TranslationTable} from '@src/languages/types';

export const consent = {
    // Used when the other account can't be named; asOther is the variant that names it.
    asAnother: ({own}) => `Je bent ingelogd als ${own}. Doorgaan met een ander account?`,
    asOther: ({other, own}) => `Je bent ingelogd als ${own}. Doorgaan als ${other}?`,
    confirm: 'Doorgaan',
    newWorkspace: ({owner, workspace}) => `De werkruimte ${workspace} aanmaken, die van ${owner} is?`,
    payFrom: ({account, owner, workspace}) => `Mag ${workspace}, eigendom van ${owner}, betalen vanaf ${account}?`,
    // Differs from payFrom in what is approved: settling the workspace's cards, not paying in
    // general.
    settleFrom: ({account, owner, workspace}) => `Mag ${workspace}, eigendom van ${owner}, zijn kaarten afrekenen vanaf ${account}?`,
    title: 'Doorgaan?',
    // Here source is the party whose existing connection would be used, while owner belongs to the
    // workspace that wants it.
    useConnection: ({owner, source, workspace}) => `Mag ${workspace}, eigendom van ${owner}, de koppeling van ${source} gebruiken?`,
} satisfies TranslationTable['consent'];
