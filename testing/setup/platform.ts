import { resetFakeDevice } from '../platform/device';
import { installFakes } from '../platform/install';
import { serviceFakes } from '../platform/services';

installFakes(serviceFakes);
beforeEach(resetFakeDevice);
