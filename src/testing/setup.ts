// Stand-ins for the phone's native parts, which a unit test doesn't have.
export {}
