#define OPENS                        // the walls that need no opening need not work it out
uniform vec4 kept;                   // what no wall may hide: its place on the map and the way there from the camera
out vec4 seen;
