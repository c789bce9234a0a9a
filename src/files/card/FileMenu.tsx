import { type ReactNode, useContext, useState } from 'react';
import type { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { sendEvent } from '@/core/tracking/sendEvent';
import { CardTopContext } from '@/ui/navigation/cardPages';
import { type Anchor, Popover } from '@/ui/Popover';
import { type FileAction, FilesPopover } from './FilesPopover';

/** The card grows upward: in a browser, the list would cut off what extends below the row. */
const RISES = {
  transformOrigin: 'bottom',
  transitionProperty: 'transform',
  transitionDuration: 250,
} as const;

interface FileMenuProps {
  canDelete: boolean;
  multiSelect: boolean;
  act: (action: FileAction) => void;
  /** Draws the card; gets the function that opens its menu. */
  children: (showMenu: () => void) => ReactNode;
}

/** The menu of a long press; its card rises a little while it is open. */
export function FileMenu({ act, children, ...offers }: FileMenuProps) {
  const [card, setCard] = useState<View | null>(null);
  const [anchor, setAnchor] = useState<Anchor | null>(null);

  // On iPhones, positions on a page that is shown as a card are measured from the top of the card.
  const cardTop = useContext(CardTopContext);

  const showMenu = () => {
    sendEvent('file_long_press');
    card?.measureInWindow((x, y, width, height) => setAnchor({ x, y: y + cardTop, width, height }));
  };

  const choose = (action: FileAction) => {
    setAnchor(null);
    act(action);
  };

  return (
    <Animated.View ref={setCard} style={[RISES, { transform: [{ scale: anchor ? 1.05 : 1 }] }]}>
      {children(showMenu)}
      <Popover anchor={anchor} close={() => setAnchor(null)}>
        <FilesPopover {...offers} handleAction={choose} />
      </Popover>
    </Animated.View>
  );
}
