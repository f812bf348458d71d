import { BottomDrawer, type BottomDrawerProps } from './BottomDrawer';
import { SheetRow, SheetRows } from './SheetRows';

interface ActionSheetProps
  extends Pick<BottomDrawerProps, 'visible' | 'onDismiss' | 'title' | 'testID' | 'forceRtlStorybook'> {
  items: { label: string; action: () => void }[];
}

/** Drawer with a list of actions. Pressing an action first closes the drawer, then runs the action. */
export function ActionSheet({ items, ...drawer }: ActionSheetProps) {
  return (
    <BottomDrawer {...drawer}>
      <SheetRows>
        {items.map(({ label, action }) => (
          <SheetRow
            key={label}
            label={label}
            testID={drawer.testID && `${drawer.testID}-${label}`}
            onPress={() => {
              drawer.onDismiss?.();
              action();
            }}
          />
        ))}
      </SheetRows>
    </BottomDrawer>
  );
}
