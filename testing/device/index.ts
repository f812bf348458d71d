// Simulates the native modules of some packages. These packages run their real JavaScript in tests. The
// simulations also copy the flaws of the native code.
import './modules';
import './permissions';
import './photos';
import './players';
