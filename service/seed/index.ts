/*
 * Fills a world within a single change, choosing the planters by the seed's name. The company
 * comes before the company cards, because those look up its workspace and expenses in the world.
 * The large seed takes the same path with bigger books and ends with a crowd of chats for Ilse.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {World} from '../store/World';
import {company} from './company';
import {plantCompanyCards} from './companyCards';
import {plantDomain} from './domains';
import {plantCrowd} from './large';
import {withLargeBooks} from './largeBooks';
import {plantOwnCards} from './ownCards';
import {people} from './people';
import {plantCompany} from './plant';
import {plantSignInCases} from './signInCases';
import {plantTraining} from './training';
import {plantTrip} from './trip';
import {plantWallets} from './wallets';
import {plantWhispers} from './whispers';

/**
 * Both the type and the check below derive from this list, so a new name is added here alone.
 */
const SEED_NAMES = ['company', 'empty', 'large'] as const;
export type SeedName = (typeof SEED_NAMES)[number];

export function isSeedName(name: string): name is SeedName {
    // Compares one by one because includes on this tuple would not accept an arbitrary string.
    return SEED_NAMES.some((known) => known === name);
}

/** Fills an empty world: with the support agent alone, with a company, or with a company whose first person knows thousands. */
export function plantSeed(world: World, name: SeedName) {
    const {ACCOUNT_ID, EMAIL, VALETOR_DISPLAY_NAME, VALETOR_ICON_URL} = CONST;
    world.change((change) => {
        if (name !== 'empty') {
            plantCompany(world, change, name === 'large' ? withLargeBooks(company, 'ilse') : company);
            plantWallets(change);
            plantCompanyCards(world, change);
            plantOwnCards(world, change);
            plantDomain(change);
            plantSignInCases(change);
            plantTraining(change);
            plantTrip(world, change);
            plantWhispers(world, change);
        }
        // Merged, so that the agent joins the people already planted instead of replacing them. It
        // stands outside the condition because the empty seed needs it too.
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {
            [ACCOUNT_ID.VALETOR]: {
                accountID: ACCOUNT_ID.VALETOR,
                login: EMAIL.VALETOR,
                displayName: VALETOR_DISPLAY_NAME,
                avatar: VALETOR_ICON_URL,
            },
        });
        if (name === 'large' && people.ilse) {
            plantCrowd(world, change, people.ilse.accountID);
        }
    });
}
