using Drellix.Desktop.Drawing;
using Drellix.Engine.UI.Icons;
using Raylib_cs;
using SkiaSharp;
using Mesh = Drellix.Engine.Rendering.Models.Mesh;

namespace Drellix.Desktop.Icons;

/// <summary>
/// Takes pictures of models for icons, one in a frame, since each takes milliseconds. A model must have stood on its stage for a
/// moment before it can be seen.
/// </summary>
sealed class Photographs(World world, ISceneView sceneView)
{
    /// <summary>Frames until looks, joints and lights are in place.</summary>
    const int Moment = 2;

    readonly Dictionary<IconPicture, (Stage Stage, long Since)> _posing = [];
    long _lastPosed = -1, _lastTaken = -1, _lastSeen = -1;

    /// <summary>False until the picture can be taken.</summary>
    /// <param name="side">In pixels.</param>
    /// <param name="isSeen">It lies in view. What doesn't waits until all that does is there.</param>
    public unsafe bool TryDraw(IconPicture part, int side, SKCanvas canvas, bool isSeen)
    {
        if (part.Of is null) return false;
        long frame = world.Time.Frame;
        if (isSeen) _lastSeen = frame;
        else if (frame <= _lastSeen + 1) return false;
        if (!_posing.TryGetValue(part, out var pose))
        {
            if (frame == _lastPosed) return false;
            _lastPosed = frame;
            _posing[part] = (Pose(part), frame);
            return false;
        }
        if (frame - pose.Since < Moment || frame == _lastTaken) return false;
        _lastTaken = frame;

        var drawn = sceneView.DrawPicture(pose.Stage, side, side);
        _posing.Remove(part);
        pose.Stage.Object.Destroy();
        if (drawn.Texture == 0) return false;
        void* pixels = Rlgl.ReadTexturePixels(drawn.Texture, drawn.Stride, drawn.Rows, PixelFormat.UncompressedR8G8B8A8);
        var size = new SKImageInfo(drawn.Width, drawn.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var picture = SKImage.FromPixelCopy(size, (IntPtr)pixels, drawn.Stride * 4))
        {
            // Frame buffers are upside down.
            canvas.Save();
            canvas.Scale(1, -1, 0, side / 2f);
            canvas.DrawImage(picture, new SKRect(0, 0, side, side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.Restore();
        }
        Raylib.MemFree(pixels);
        return true;
    }

    Stage Pose(IconPicture part)
    {
        // Part of a screen: what stands on the field is not set up while the game is paused.
        var stage = UIRect.Make("Photograph", world.Scenes.Survivors.Root.Transform).Object.Add<Stage>();
        (stage.Above, stage.Turn, stage.Height, stage.Middle) = (part.Turn.X, part.Turn.Y, part.Height, part.Middle);
        stage.Model = world.Content.Make(part.Of!, stage.Transform);
        if (part.Plain)
            foreach (var light in stage.Model.GetAllBelow<Sprite>()) light.Enabled = false;
        if (!part.Casts)
            foreach (var mesh in stage.Model.GetAllBelow<Mesh>()) mesh.Casts = false;
        if (part.Part is { } name && stage.Model.Transform.FindDeep(name) is { } alone)
        {
            alone.SetParent(stage.Transform, keepWorld: false);
            stage.Model = alone.Object;
            stage.Fit();
        }
        else if (part.Height <= 0) stage.Fit();
        return stage;
    }
}
