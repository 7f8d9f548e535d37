#version 330
layout(location=0) in vec3 corner;
layout(location=1) in vec3 normal;
layout(location=2) in vec3 outward;
layout(location=3) in vec4 paint;    // a: how much light counts
layout(location=4) in vec4 row0;     // the pose, row by row
layout(location=5) in vec4 row1;
layout(location=6) in vec4 row2;
layout(location=7) in vec4 tint;     // a: outline in pixels
layout(location=8) in vec4 effects;  // dissolved, opacity, sway, casts a shadow

uniform mat4 view;
uniform vec3 sun;
uniform vec4 wind;                   // direction and strength, then the time

vec3 place()
{
    vec4 at = vec4(corner, 1.0);
    vec3 world = vec3(dot(row0, at), dot(row1, at), dot(row2, at));
    if (effects.z > 0.0)
    {
        float height = max(0.0, -world.z);
        float phase = wind.w * 1.7 + row0.w * 0.6 + row1.w * 0.4;
        world.xy += wind.xy * ((sin(phase) + 0.5 * sin(phase * 2.3)) * height * effects.z);
    }
    return world;
}

vec3 turn(vec3 way) { return normalize(vec3(dot(row0.xyz, way), dot(row1.xyz, way), dot(row2.xyz, way))); }
