// The phone with all modules that it offers.
import './modules';

export {phone} from './phone';
