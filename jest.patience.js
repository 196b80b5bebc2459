// What a test waits for may take longer than the library's second on a busy machine.
if (globalThis.document) require('@testing-library/dom').configure({ asyncUtilTimeout: 60_000 })
