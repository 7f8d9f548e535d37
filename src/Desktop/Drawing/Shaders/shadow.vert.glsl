uniform vec3 shade;

out vec3 colour;

void main()
{
    vec3 world = place();
    world.xy -= sun.xy * (min(world.z, 0.0) / sun.z);
    world.z = -0.015;
    colour = shade;
    gl_Position = effects.w > 0.0 ? view * vec4(world, 1.0) : vec4(0.0);
}
