import { info } from './info';
import { places } from './places';
import { search } from './search';

export const answers = [info, places, search];
