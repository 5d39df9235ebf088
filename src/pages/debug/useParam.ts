import {useRoute} from '@react-navigation/core';
import {getParam} from '@src/libs/Navigation/helpers/state';

/** A parameter of the screen's address; empty when there is none. */
export const useParam = (name: string) => getParam(useRoute(), name) ?? '';
