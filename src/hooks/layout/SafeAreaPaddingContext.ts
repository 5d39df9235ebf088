import {createContext} from 'react';

/** Whether content pads itself at the foot, so that the offline line covers nothing of it. */
export const SafeAreaPaddingContext = createContext<{addSafeAreaPadding?: boolean}>({});
