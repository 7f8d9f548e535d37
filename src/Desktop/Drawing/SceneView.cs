using Drellix.Desktop.Drawing.Flat;
using Drellix.Desktop.Drawing.Models;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop.Drawing;

/// <summary>Draws what the cameras of the running scenes see, and the stages that screens show as pictures.</summary>
public sealed class SceneView : ISceneView
{
    readonly World _world;
    readonly ModelPass _models = new();
    readonly FlatPass _flat;
    readonly StagePictures _stages;
    Frame _stage;
    float _scale = 1;

    public SceneView(World world)
    {
        (_world, _flat, _stages) = (world, new FlatPass(world), new StagePictures(world, PrepareStage, DrawStage));
    }

    public long StageCount => _stages.DrawnCount;

    public void Draw(in Viewport viewport)
    {
        _scale = viewport.Scale;
        var cameras = _world.Scenery.Cameras;
        _stages.ForgetUnused();
        Rlgl.DrawRenderBatchActive();
        Rlgl.Viewport(viewport.X, viewport.Foot, viewport.Width, viewport.Height);
        Rlgl.EnableScissorTest();
        for (int i = 0; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            int covered = (int)(camera.Covered * viewport.Scale);
            Rlgl.Scissor(viewport.X, viewport.Foot + covered, viewport.Width, viewport.Height - covered);
            var view = Shown(camera, isMain: i == 0);
            Draw(new Frame(_world.Scenery, camera, view, new Vector2(viewport.Width, viewport.Height), viewport.Scale, _world.Time.Now), camera.Background);
        }
        Rlgl.Scissor(viewport.X, viewport.Foot, viewport.Width, viewport.Height);
        if (Window.HasGraphicsCard) MakeOpaque();
        Rlgl.DisableScissorTest();
        Rlgl.Viewport(0, 0, viewport.WindowWidth, viewport.WindowHeight);
    }

    public void Reserve(in Viewport viewport) => _stages.Reserve(viewport.Width, Math.Max(1, viewport.Height / 2));

    public DrawnPicture DrawPicture(object source, int width, int height) =>
        source is Stage stage && width > 0 && height > 0 ? _stages.Get(stage, width, height) : default;

    public void Dispose()
    {
        _stages.Dispose();
        _models.Dispose();
        _flat.Dispose();
    }

    void Draw(in Frame frame, Colour background)
    {
        if (background.A > 0)
        {
            // Alpha 0: no shadow falls where there is no ground.
            Rlgl.ClearColor((byte)(background.R * 255), (byte)(background.G * 255), (byte)(background.B * 255), 0);
            Rlgl.ClearScreenBuffers();
        }
        _models.Gather(frame);
        DrawGathered(frame);
    }

    void DrawGathered(in Frame frame)
    {
        _models.Begin();
        _flat.Begin(frame);
        _models.DrawWalls();
        _flat.DrawDangerOnWalls();
        _models.DrawFigures();
        _models.DrawGround();
        _flat.DrawGround();
        _models.DrawVeil();
        _flat.DrawAbove();
    }

    /// <summary>Gathers what a stage shows. Equal numbers mean equal pictures; null moves all the time.</summary>
    long? PrepareStage(Stage stage, int width, int height, int oversize)
    {
        var camera = stage.Camera;
        camera.Aspect = (float)width / height;
        _stage = new Frame(stage.Scenery, camera, camera.View, new Vector2(width, height), _scale * oversize / 2, _world.Time.RealNow);
        _models.Gather(_stage);
        return FlatPass.IsEmpty(stage.Scenery) ? _models.Look : null;
    }

    void DrawStage(int width, int height)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableScissorTest();
        Rlgl.Viewport(0, 0, width, height);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        DrawGathered(_stage);
    }

    /// <summary>
    /// The shadows have used alpha up, and some desktops would see through the window there. Without a graphics card none does, and this
    /// would cost a tenth of the picture.
    /// </summary>
    static void MakeOpaque()
    {
        Rlgl.ColorMask(false, false, false, true);
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    /// <summary>The view as it is shown: gliding between the steps, and shaking.</summary>
    View Shown(Camera camera, bool isMain)
    {
        var (behind, move, turn) = (camera.Behind, _world.Shakes.Move, _world.Shakes.Turn);
        if (!isMain) (move, turn) = (default, default);
        if (behind == default && move == default && turn == default) return camera.View;
        var rotation = camera.Transform.Rotation;
        return camera.MakeView(camera.Position + behind + Vector3.Transform(move, rotation), rotation * Rotations.FromEuler(turn));
    }
}
