import { useState } from 'react';

/** The record that a modal shows. It outlasts the closing, so the modal isn't empty while it fades out. */
export function useDetail<Item>() {
  const [item, setItem] = useState<Item>();
  const [isOpen, setIsOpen] = useState(false);
  return {
    item,
    isOpen,
    open: (chosen: Item) => {
      setItem(chosen);
      setIsOpen(true);
    },
    close: () => setIsOpen(false),
  };
}
