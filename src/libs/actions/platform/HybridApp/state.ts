import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {HybridApp} from '@src/types/lodex/Onboarding';

/** What a shell that holds this client beside the older product knows of both. Elsewhere there is nothing to change. */
async function change(state: Partial<HybridApp>): Promise<void> {
    if (CONFIG.IS_HYBRID_APP) {
        await Lodex.merge(LODEXKEYS.HYBRID_APP, state);
    }
}

export const setReadyToShowAuthScreens = (readyToShowAuthScreens: boolean) => change({readyToShowAuthScreens});

/** @public */
export const setUseNewDeckSignInPage = (useNewDeckSignInPage: boolean) => change({useNewDeckSignInPage});

/** @public */
export const resetSignInFlow = () => change({readyToShowAuthScreens: false, useNewDeckSignInPage: true});

/** Takes over what the shell says when it hands the user over to this client. */
export const prepareHybridAppAfterTransitionToNewDeck = (settings: HybridApp) =>
    Lodex.merge(LODEXKEYS.HYBRID_APP, {...settings, readyToShowAuthScreens: !settings.useNewDeckSignInPage});
