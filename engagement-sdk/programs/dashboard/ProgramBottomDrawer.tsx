/*
 * Shows the selected vendor program in a drawer, steered by the dashboard's view model: one part
 * of its state holds the program, another says whether the drawer is showing. The drawer is
 * rendered even with no program selected, and then has neither title nor body. The button appears
 * only if the view model says the program can be continued.
 */
import { BodyCopy, BottomDrawer, Button, ButtonType } from '@components';
import { View } from 'react-native';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { VendorContacts } from '../detail/VendorContacts';

/** What a vendor's program is and whom to ask, before the member leaves for it. */
export function ProgramBottomDrawer() {
  const [viewModel, state] = useViewModel('programsDashboard');
  const { cmsContent, selectedVendorProgram: program, showVendorProgramDrawer } = state;
  const { programBottomDrawer: texts } = useContent().programs;
  const { drawerContainer } = useStyles().programs.programDetail;
  const close = () => viewModel.onVendorProgramDrawerClose();

  return (
    <BottomDrawer
      onClosePressed={close}
      showing={showVendorProgramDrawer}
      styleOverrides={smallTitle}
      title={program?.title}
    >
      {program ? (
        <View style={drawerContainer}>
          <BodyCopy>{program.description}</BodyCopy>
          <VendorContacts cmsContent={cmsContent} program={program} />
          {viewModel.canContinue(program, cmsContent) ? (
            <Button
              buttonText={program.hyperlinkText || texts.continue}
              onPress={() => {
                // Both calls use the program captured by this render, so closing first cannot take
                // it away from the step after.
                close();
                viewModel.onPressContinue(program, cmsContent);
              }}
              type={ButtonType.LARGE_PRIMARY_ACTIVE}
            />
          ) : null}
        </View>
      ) : null}
    </BottomDrawer>
  );
}

// A name can be long.
const smallTitle = { titleText: { fontSize: 22, lineHeight: 28 } };
