// The phone with all modules that it offers.
import './modules';
import './openedSignedIn';
import './messaging';

export {phone} from './phone';
