import {createNavigationContainerRef} from '@react-navigation/core';
import type {ParamListBase} from '@react-navigation/core';

/** The one handle of the navigation container; made once when the client loads. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
