#version 330
layout(location=0) in vec3 corner;
layout(location=1) in vec3 normal;
layout(location=2) in vec3 outward;
layout(location=3) in vec4 paint;    // a: how much light counts
layout(location=4) in vec4 row0;     // the pose, row by row
layout(location=5) in vec4 row1;
layout(location=6) in vec4 row2;
layout(location=7) in vec4 tint;     // a: outline in pixels, or below 0 for what is burnt
layout(location=8) in vec4 effects;  // dissolved, opacity; how far the wind moves it aside for each unit of height
layout(location=9) in vec2 sight;    // pale rim beyond the outline, in pixels; by how much less deep it is drawn

uniform mat4 view;
uniform vec3 sun;

vec3 place()
{
    vec4 at = vec4(corner, 1.0);
    vec3 world = vec3(dot(row0, at), dot(row1, at), dot(row2, at));
    world.xy += effects.zw * max(0.0, -world.z);
    return world;
}

vec4 project(vec3 world)
{
    vec4 at = view * vec4(world, 1.0);
    at.z -= sight.y * at.w;
    return at;
}

vec3 turn(vec3 way) { return normalize(vec3(dot(row0.xyz, way), dot(row1.xyz, way), dot(row2.xyz, way))); }
