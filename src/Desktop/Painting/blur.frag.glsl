#version 330
in vec2 at;
uniform sampler2D picture;
uniform vec2 way;
out vec4 colour;
void main()
{
    vec3 sum = texture(picture, at).rgb * 0.227;
    sum += (texture(picture, at + way * 1.385).rgb + texture(picture, at - way * 1.385).rgb) * 0.3162;
    sum += (texture(picture, at + way * 3.231).rgb + texture(picture, at - way * 3.231).rgb) * 0.0703;
    colour = vec4(sum, 1.0);
}
