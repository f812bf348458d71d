// Not the whole library: most files that draw nothing would load React Native for it.
import { configure } from '@testing-library/react-native/build/config';

// How long a search waits for what is not there yet. What is there is found at once.
configure({ asyncUtilTimeout: Number(process.env.SEARCH_TIMEOUT ?? 5000) });
