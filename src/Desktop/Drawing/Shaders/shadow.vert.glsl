#version 330
layout(location=0) in vec2 place;

uniform mat4 view;
uniform float lift;                  // ground up to this height hides no shadow

void main()
{
    vec4 at = view * vec4(place, -0.015, 1.0), above = view * vec4(place, -0.015 - lift, 1.0);
    // It stays where it falls; only its depth is that of a place higher up.
    at.z = above.z / above.w * at.w;
    gl_Position = at;
}
