/** Node's own, which the preset of the tests replaces. */
declare var nodeFetch: typeof fetch;
