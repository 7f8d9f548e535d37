uniform float lift;                  // ground up to this height hides no shadow

void main()
{
    vec3 world = place();
    world.xy -= sun.xy * (min(world.z, 0.0) / sun.z);
    world.z = -0.015;
    // It stays where it falls; only its depth is that of a place higher up.
    vec4 at = view * vec4(world, 1.0), above = view * vec4(world.xy, world.z - lift, 1.0);
    at.z = above.z / above.w * at.w;
    gl_Position = effects.w > 0.0 ? at : vec4(0.0);
}
