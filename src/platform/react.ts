import React from 'react';

// React is no ES module, so each file that imports the whole of it would first copy its names one by one, which took 7%
// of a phone's start. Marked as one, it is used as it stands.
Object.defineProperties(React, { __esModule: { value: true }, default: { value: React } });
