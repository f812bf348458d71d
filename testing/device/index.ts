// What lies below the packages' own JavaScript on a phone. It behaves as their native sources do,
// also where that is not what one would wish for.
import './modules';
import './permissions';
import './photos';
import './players';
