// Import only the library's configuration, so that tests without components don't load React Native.
import { configure } from '@testing-library/react-native/build/config';

// Sets how long `findBy…` and `waitFor` wait for an element, in milliseconds.
configure({ asyncUtilTimeout: Number(process.env.SEARCH_TIMEOUT ?? 5000) });
