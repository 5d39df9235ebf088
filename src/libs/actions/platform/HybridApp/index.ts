export {setupNewDeckAfterTransitionFromOldDeck} from './setupNewDeckAfterTransitionFromOldDeck';
export {prepareHybridAppAfterTransitionToNewDeck, resetSignInFlow, setReadyToShowAuthScreens, setUseNewDeckSignInPage} from './state';
