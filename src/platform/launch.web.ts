// The script loader makes an `Error` for each script. With the bundle's top level on its stack, a browser that is
// being inspected parses the whole bundle a second time to find the line.
export const launch = (start: () => void): void => queueMicrotask(start);
