/** How far the list reaches below its screen while the banner is closed. */
export const LIST_OVERHANG = 100;

export const flatListStyle = (isEIOCollapsed: boolean) => ({
  marginBottom: isEIOCollapsed ? -LIST_OVERHANG : 0,
});

export const overlayImage = { width: 124.8, height: 124.8 };
