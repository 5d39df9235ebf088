export {setupNewDeckAfterTransitionFromOldDeck} from './setupNewDeckAfterTransitionFromOldDeck';
export {resetSignInFlow, setReadyToShowAuthScreens, setUseNewDeckSignInPage} from './state';
