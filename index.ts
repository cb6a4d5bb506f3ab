import { registerRootComponent } from 'expo';

import { bootstrap } from '@app/bootstrap';
import { Root } from '@app/Root';
import { launch } from '@platform/launch';

launch(() => {
  bootstrap();
  registerRootComponent(Root);
});
