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

// A cheap swing from -1 to 1; whole numbers of time are one turn.
float swing(float time)
{
    float part = abs(fract(time) * 2.0 - 1.0);
    return part * part * (6.0 - 4.0 * part) - 1.0;
}

vec3 place()
{
    vec4 at = vec4(corner, 1.0);
    vec3 world = vec3(dot(row0, at), dot(row1, at), dot(row2, at));
    float phase = wind.w * 0.27 + row0.w * 0.1 + row1.w * 0.07;
    world.xy += wind.xy * ((swing(phase) + 0.5 * swing(phase * 2.3)) * max(0.0, -world.z) * effects.z);
    return world;
}

vec3 turn(vec3 way) { return normalize(vec3(dot(row0.xyz, way), dot(row1.xyz, way), dot(row2.xyz, way))); }
