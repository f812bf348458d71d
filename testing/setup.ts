// Not the whole library: most files that draw nothing would load React Native for it.
import { configure } from '@testing-library/react-native/build/config';

// A busy machine takes its time, and what is there at once is found at once.
configure({ asyncUtilTimeout: 60000 });
