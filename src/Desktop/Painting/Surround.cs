/*
 * Draws up to four strips around the canvas, filled from one blurred copy of it that comes from
 * the shared backdrops. Draw gets the copy, sets the shader once, and Fill then cuts the same
 * triangle to each strip by scissor. Where the canvas leaves no bars, nothing is drawn.
 */
using Drellix.Desktop.Drawing.Shaders;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop.Painting;

/// <summary>Fills the window beside the canvas with the picture of the canvas, blurred and dimmed.</summary>
sealed class Surround(Backdrops backdrops) : IDisposable
{
    /// <summary>Frames for which a copy serves.</summary>
    const int CopyLife = 4;

    const float Light = 0.4f;

    readonly Backdrop _copy = new(blur: 40);
    readonly ShaderProgram _shader = new("around.frag", "whole.vert");
    readonly uint _noVertices = Rlgl.LoadVertexArray();
    int _age;

    public void Draw(in Viewport viewport)
    {
        if (!viewport.HasBars) return;
        // Draws 0, 4, 8 and so on take a fresh copy; those between reuse the one that is found, or
        // take another if there is none.
        uint? known = _age++ % CopyLife == 0 ? null : backdrops.Find(_copy, viewport);
        uint picture = known ?? backdrops.Take(_copy, viewport);
        Rlgl.DrawRenderBatchActive();
        Rlgl.Viewport(0, 0, viewport.WindowWidth, viewport.WindowHeight);
        // The strips replace what is there instead of mixing with it, so blending goes off here
        // and must come back on at the end.
        Rlgl.DisableColorBlend();
        Rlgl.EnableScissorTest();
        _shader.Use();
        _shader.Set("part", PartOf(viewport));
        _shader.Set("light", Light);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(picture);
        Rlgl.EnableVertexArray(_noVertices);
        // Heights count from the bottom. The side strips take the full height, the other two just
        // the canvas width, so none overlap.
        int right = viewport.X + viewport.Width, top = viewport.Foot + viewport.Height;
        Fill(0, 0, viewport.X, viewport.WindowHeight);
        Fill(right, 0, viewport.WindowWidth - right, viewport.WindowHeight);
        Fill(viewport.X, 0, viewport.Width, viewport.Foot);
        Fill(viewport.X, top, viewport.Width, viewport.WindowHeight - top);
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.EnableColorBlend();
    }

    public void Dispose()
    {
        _shader.Dispose();
        Rlgl.UnloadVertexArray(_noVertices);
    }

    /// <summary>How much of the picture the window shows when the picture covers all of it.</summary>
    static Vector2 PartOf(in Viewport viewport)
    {
        // A window of 1920 by 1200 around a canvas of 1920 by 1080 gives (1, 1.11), then (0.9, 1):
        // full height, nine tenths of the width.
        var window = new Vector2(viewport.WindowWidth, viewport.WindowHeight) / new Vector2(viewport.Width, viewport.Height);
        return window / MathF.Max(window.X, window.Y);
    }

    static void Fill(int left, int foot, int width, int height)
    {
        if (width <= 0 || height <= 0) return;
        Rlgl.Scissor(left, foot, width, height);
        Rlgl.DrawVertexArray(0, 3);
    }
}
