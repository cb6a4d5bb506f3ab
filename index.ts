import { registerRootComponent } from 'expo';

import { bootstrap } from '@app/bootstrap';
import { Root } from '@app/Root';

bootstrap();
registerRootComponent(Root);
