/*
 * Times two ways to draw the same moment of a world and prints their ratio. Run drives the world
 * with no drawing, draws some warm pictures, then has Stopwatches.Compare time DrawOwn, which uses
 * the scene view and the painter, against DrawBare, which walks the scenery and sends each mesh,
 * sprite and particle through Call. Both run inside Draw. The bare way shares static state: the
 * quad and material that Run must make first, the uploaded meshes and the count of calls.
 */
using Drellix.Desktop.Drawing;
using Drellix.Desktop.Painting;
using Drellix.Desktop.Text;
using Drellix.Engine.Rendering.Models;
using Raylib_cs;
using BareMesh = Raylib_cs.Mesh;

namespace Drellix.Benchmarks;

/// <summary>
/// One picture of the proving ground at 720 x 1280, with light, shadows, outlines, effects and the controls, beside the bare
/// drawing library with one call for each mesh and sprite in view, and nothing of all that.
/// </summary>
static unsafe class DrawingBenchmark
{
    const int Frames = 1050, Runs = 60, Poses = 20;

    static readonly Dictionary<MeshData, BareMesh> _bare = [];
    static BareMesh _quad;
    static Raylib_cs.Material _material;
    /// <summary>
    /// Calls of the latest bare picture only, since DrawBare starts again from zero; Run prints it
    /// once the comparison is over.
    /// </summary>
    static int _calls;

    public static void Run()
    {
        if (!SharedWindow.IsPossible)
        {
            Console.WriteLine("Drawing: needs a display; xvfb-run gives one.");
            return;
        }
        var window = SharedWindow.Open();
        using var world = ProvingGroundBenchmark.OpenGround();
        using var scene = new SceneView(world);
        using var measure = new TextMeasure();
        using var painter = new Painter(world, scene, measure);
        world.UI.Measure = measure;
        ProvingGroundBenchmark.Drive(world, Frames);
        window.Update();
        _quad = Raylib.GenMeshPlane(1, 1, 1, 1);
        _material = Raylib.LoadMaterialDefault();

        Action own = DrawOwn;
        // The vehicles on the cards are photographed while the world goes on.
        for (int i = 0; i < Poses; i++)
        {
            Draw(own);
            world.Loop.Frames(1);
        }

        // No frame of the world runs in here, so both ways draw the same state. The figures come
        // in the order of the actions, own first, so a share below 1 means that the own way is
        // faster.
        var figures = Stopwatches.Compare(5, Runs, () => Draw(own), () => Draw(() => DrawBare(world)));
        Console.WriteLine("One picture of the proving ground, 720 x 1280");
        Console.WriteLine($"  own             {figures[0].Milliseconds,7:0.0} ms  {figures[0].Bytes,9:0} bytes   with shadows, outlines and controls");
        Console.WriteLine($"  a call a mesh   {figures[1].Milliseconds,7:0.0} ms             {_calls} calls");
        Console.WriteLine($"  share           {figures[0].Milliseconds / figures[1].Milliseconds,7:0.00}     (reach: below 1)");

        void DrawOwn()
        {
            scene.Draw(window.Viewport);
            painter.Begin(window.Viewport);
            world.UI.Draw(painter);
            painter.End();
        }
    }

    /// <summary>
    /// Clearing and EndDrawing are paid by both ways, so the figures differ only by what the
    /// picture itself does.
    /// </summary>
    static void Draw(Action picture)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        picture();
        Raylib.EndDrawing();
    }

    static void DrawBare(Engine.Scenes.World world)
    {
        _calls = 0;
        // Whatever is still batched must go out under the old matrices before these are replaced.
        Rlgl.DrawRenderBatchActive();
        // The camera's whole matrix goes in as projection, so the model view stays identity. It is
        // transposed because System.Numerics multiplies row vectors and raylib column vectors.
        Rlgl.SetMatrixProjection(Matrix4x4.Transpose(world.Scenery.Cameras.Main!.View.Matrix));
        Rlgl.SetMatrixModelView(Matrix4x4.Identity);
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // In rlgl 0 is the front face, so triangles that count as front are dropped and those
        // wound the other way are drawn.
        Rlgl.SetCullFace(0);
        foreach (var mesh in world.Scenery.Meshes.Items)
            if (mesh is { IsInView: true }) Call(Bare(mesh.Data), mesh.Transform.Matrix);
        // The flat quads must show from both sides.
        Rlgl.DisableBackfaceCulling();
        // The quad lies in the XZ plane, so it is first turned upright, then scaled, then moved;
        // scaled first, the height would act on its flat axis. With size 2 x 3 the corner (0.5, 0,
        // 0.5) turns to (0.5, -0.5, 0) and becomes (1, -1.5, 0).
        foreach (var sprite in world.Scenery.Sprites.Items)
            if (sprite is { IsInView: true })
                Call(_quad,
                    Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateScale(sprite.Size.X, sprite.Size.Y, 1)
                        * Matrix4x4.CreateTranslation(sprite.Transform.Position));
        foreach (var effect in world.Scenery.Particles.Items)
            if (effect is { IsInView: true })
                foreach (ref readonly var particle in effect.Flying)
                    Call(_quad,
                        Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateScale(particle.Size) * Matrix4x4.CreateTranslation(effect.PlaceOf(particle)));
        Rlgl.DisableDepthTest();
    }

    static void Call(BareMesh mesh, in Matrix4x4 place)
    {
        _calls++;
        Raylib.DrawMesh(mesh, _material, Matrix4x4.Transpose(place));
    }

    /// <summary>
    /// A mesh is built and uploaded when it is first seen; later pictures find it by its data, so
    /// changes to that data afterwards are not picked up.
    /// </summary>
    static BareMesh Bare(MeshData data)
    {
        if (_bare.TryGetValue(data, out var known)) return known;
        var vertices = data.Vertices;
        var corners = data.Corners;
        var mesh = new BareMesh(vertices.Length, corners.Length / 3);
        mesh.AllocVertices();
        mesh.AllocColors();
        mesh.AllocIndices();
        for (int i = 0; i < vertices.Length; i++)
        {
            mesh.VerticesAs<Vector3>()[i] = vertices[i].Place;
            // The highest byte, which is alpha in this layout, is forced to 255, so the mesh is
            // opaque.
            mesh.ColorsAs<uint>()[i] = vertices[i].Colour | 0xFF000000;
        }
        // Indices have 16 bits here, so a corner may be at most 65535.
        for (int i = 0; i < corners.Length; i++) mesh.IndicesAs<ushort>()[i] = (ushort)corners[i];
        Raylib.UploadMesh(ref mesh, false);
        // The mesh is a struct and the upload writes its buffer ids into it, so it is stored only
        // after that.
        _bare.Add(data, mesh);
        return mesh;
    }
}
