/*
 * Sets up the store first, then draws the whole gallery page into the root element.
 */
import {createRoot} from 'react-dom/client';
import Lodex from '../../../lodex';
import {GalleryPage} from '../../../src/pages/gallery/GalleryPage';
import {storeOptions} from '../../../src/setup/storeOptions';

Lodex.init(storeOptions);
createRoot(document.getElementById('root')!).render(<GalleryPage />);
