import {createContext} from 'react';
import {aroundScreens} from './aroundScreens';

/** Whether the navigation can change what it shows. The effects of a page run before those of the navigators that it is drawn with. */
export const ReadinessContext = aroundScreens(createContext(true));
