/** Node's own, which the preset of the tests replaces. */
declare const nodeFetch: typeof fetch;
