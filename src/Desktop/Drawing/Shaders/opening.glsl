#define OPENS                        // what needs no opening need not work it out
uniform vec4 whole;                  // the plane behind which even what opens stays whole
out vec4 seen;
