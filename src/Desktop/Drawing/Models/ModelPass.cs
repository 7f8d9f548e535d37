using Drellix.Desktop.Drawing.Shaders;
using Raylib_cs;
using Mesh = Drellix.Engine.Rendering.Models.Mesh;

namespace Drellix.Desktop.Drawing.Models;

/// <summary>
/// Draws all models that a camera sees: walls and figures with their outlines, then the ground around them and the flat
/// shadows on it, so that nothing is shaded that a model hides.
/// </summary>
public sealed class ModelPass : IDisposable
{
    /// <summary>The world is left-handed, so the library takes the outside of a model for its back.</summary>
    const int CullInside = 0, CullOutside = 1;

    /// <summary>Streams, rails and pads lie a little above the ground, and shadows fall on them too.</summary>
    const float ShadowLift = 0.12f;

    /// <summary>Those of one height keep their order, or they would take turns on top as others come into sight.</summary>
    static readonly Comparison<ModelBatch> _fromTop = (a, b) => a.Top == b.Top ? a.Number.CompareTo(b.Number) : b.Top.CompareTo(a.Top);

    readonly ShaderProgram _plain = new("model.frag", "instance", "model.vert");
    readonly ShaderProgram _fading = new("fading.frag", "instance", "model.vert");
    readonly ShaderProgram _open = new(variant: 0, "open.frag", "instance", "opening", "model.vert");
    readonly ShaderProgram _veil = new(variant: 1, "open.frag", "instance", "opening", "model.vert");
    readonly ShaderProgram _openOutline = new(variant: 0, "open.frag", "instance", "opening", "outline.vert");
    readonly ShaderProgram _outline = new("solid.frag", "instance", "outline.vert");
    readonly ShaderProgram _fadingOutline = new("fading.frag", "instance", "outline.vert");
    readonly ShaderProgram _shadow = new("solid.frag", "shadow.vert");
    readonly ModelRims _rims = new();
    readonly ModelShadows _shadows = new();
    readonly List<ModelBatch> _batches = [];
    readonly CrowdDetail _detail = new();
    readonly WallOpening _opening = new();
    Frame _frame;
    Wind _wind;
    Colour _groundTint;

    /// <summary>No shadow falls on a model; a picture without a ground needs to know where one is.</summary>
    float ModelAlpha => _frame.HasGround ? 0 : 1;

    /// <summary>A number for all that was gathered, the same for the same picture; null where the wind moves something.</summary>
    public long? Look
    {
        get
        {
            var look = new Fingerprint();
            look.Add(_frame.View.Matrix);
            look.Add(_frame.Size);
            look.Add(_frame.Scale);
            var air = _frame.Scenery.Atmosphere;
            look.Add((air.Sun, air.SunColour, air.Sky, air.Earth, air.Spot, air.Outline, air.Shade));
            look.Add((air.Haze, air.HazeFrom, air.HazeDepth));
            foreach (var batch in _batches)
                if (!batch.TryAddTo(ref look)) return null;
            return look.Value;
        }
    }

    /// <summary>Finds what the camera sees.</summary>
    public void Gather(in Frame frame)
    {
        _frame = frame;
        _wind = new Wind(frame.Scenery.Atmosphere, frame.Time);
        _groundTint = LightOnGround(frame.Scenery.Atmosphere);
        foreach (var batch in _batches) batch.Clear();
        _batches.Clear();
        _detail.Begin(CountTriangles(frame));
        _opening.Begin(frame);
        foreach (var mesh in frame.Scenery.Meshes.Items)
            if (mesh is { IsInView: true } && frame.Sees(mesh) && (mesh.Role != MeshRole.Ground || frame.Reaches(mesh))) Add(mesh);
        foreach (var effect in frame.Scenery.Particles.Items)
            if (effect is { IsInView: true, BodyMesh: { } body } && frame.Sees(effect)) Add(effect, body);
    }

    /// <summary>Hands what was gathered to the graphics card.</summary>
    public void Begin()
    {
        foreach (var batch in _batches) batch.Upload();
        Prepare(_plain);
        Prepare(_fading);
        Prepare(_outline);
        _outline.Set("solid", _frame.Scenery.Atmosphere.Outline);
        Prepare(_fadingOutline);
        if (!_opening.IsNeeded) return;
        foreach (var program in (ReadOnlySpan<ShaderProgram>)[_open, _veil, _openOutline])
        {
            Prepare(program);
            program.Set("opening", _opening.Shape);
        }
    }

    /// <summary>The ground writes how dark a shadow may still get into alpha; each shadow uses it up, so that none adds to another.</summary>
    public void DrawGround()
    {
        var air = _frame.Scenery.Atmosphere;
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(CullInside);
        Rlgl.DisableColorBlend();
        _plain.Use();
        _plain.Set("alpha", air.Shade.A);
        // What lies on top hides the rest before that is painted.
        _batches.Sort(_fromTop);
        foreach (var batch in _batches)
            if (batch.Role == MeshRole.Ground) batch.Draw();

        if (_frame.HasGround)
        {
            Rlgl.EnableColorBlend();
            Rlgl.SetBlendFactorsSeparate(Rlgl.DST_ALPHA, Rlgl.ONE_MINUS_DST_ALPHA, Rlgl.ZERO, Rlgl.ZERO, Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
            Rlgl.SetBlendMode(BlendMode.CustomSeparate);
        }
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        _shadow.Use();
        _shadow.Set("view", _frame.View.Matrix);
        // Without a ground the shadow itself is see-through and lies on whatever shows the picture.
        _shadow.Set("alpha", air.Shade.A);
        // Models below it take no shadow anyway, unless there is no ground.
        _shadow.Set("lift", _frame.HasGround ? ShadowLift : 0);
        _shadow.Set("solid", _frame.HasGround ? air.Shade : air.Shade.Times(air.Shade.A * 0.5f));
        _shadows.Begin(air, 1 / _frame.PixelsAt(_frame.Middle.At(0)));
        foreach (var batch in _batches)
            if (batch.Casts && batch.Role != MeshRole.Ground) _shadows.Add(batch);
        _shadows.Draw();
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthMask();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
    }

    public void DrawWalls()
    {
        BeginModels();
        Draw(_plain, MeshRole.Wall, isFading: false);
        Draw(_fading, MeshRole.Wall, isFading: true);
        DrawOpen(_open, MeshRole.Wall);
    }

    public void DrawFigures()
    {
        BeginModels();
        Draw(_plain, MeshRole.Figure, isFading: false);
        Draw(_fading, MeshRole.Figure, isFading: true);
        DrawOpen(_open, MeshRole.Figure);
        Rlgl.SetCullFace(CullOutside);
        DrawOutlines(_outline, isFading: false);
        DrawOutlines(_fadingOutline, isFading: true);
        DrawOpenOutlines();
        _rims.Draw(_batches, _frame, ModelAlpha);
        Rlgl.SetCullFace(CullInside);
    }

    /// <summary>What is left of a wall or machine where it opens, over the ground behind it.</summary>
    public void DrawVeil()
    {
        if (!_opening.IsNeeded) return;
        BeginModels();
        // Only its foremost faces: their depth comes first.
        Rlgl.ColorMask(false, false, false, false);
        DrawVeiled();
        Rlgl.ColorMask(true, true, true, false);
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        DrawVeiled();
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
    }

    public void Dispose()
    {
        _plain.Dispose();
        _fading.Dispose();
        _open.Dispose();
        _veil.Dispose();
        _openOutline.Dispose();
        _outline.Dispose();
        _fadingOutline.Dispose();
        _rims.Dispose();
        _shadow.Dispose();
        _shadows.Dispose();
    }

    static void BeginModels()
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(CullInside);
        Rlgl.DisableColorBlend();
    }

    void Draw(ShaderProgram program, MeshRole role, bool isFading)
    {
        program.Use();
        program.Set("alpha", ModelAlpha);
        foreach (var batch in _batches)
            if (batch.Role == role && batch.IsFading == isFading) batch.Draw();
    }

    void DrawOpen(ShaderProgram program, MeshRole role)
    {
        if (!_opening.IsNeeded) return;
        program.Use();
        program.Set("alpha", ModelAlpha);
        foreach (var batch in _batches)
        {
            if (batch.Role != role || batch.Opened == 0) continue;
            program.Set("whole", batch.IsPassedBelow ? WallOpening.FigurePlane : _opening.WallPlane);
            batch.DrawOpened();
        }
    }

    void DrawVeiled()
    {
        DrawOpen(_veil, MeshRole.Wall);
        DrawOpen(_veil, MeshRole.Figure);
    }

    void DrawOpenOutlines()
    {
        if (!_opening.IsNeeded) return;
        _openOutline.Use();
        _openOutline.Set("alpha", ModelAlpha);
        foreach (var batch in _batches)
            if (batch.Role == MeshRole.Figure) batch.DrawOpenedHull();
    }

    void DrawOutlines(ShaderProgram program, bool isFading)
    {
        program.Use();
        program.Set("alpha", ModelAlpha);
        foreach (var batch in _batches)
            if (batch.Role == MeshRole.Figure && batch.IsFading == isFading) batch.DrawHull();
    }

    void Add(Mesh mesh)
    {
        bool isFigure = mesh.Role == MeshRole.Figure;
        var batch = Take(isFigure ? _detail.Choose(mesh.Data) : mesh.Data);
        var (material, transform) = (mesh.Material, mesh.Transform);
        batch.Role = mesh.Role;
        if (mesh.Role == MeshRole.Ground) batch.Top = MathF.Max(batch.Top, TopOf(mesh));
        batch.IsPassedBelow = isFigure || mesh.Opens;
        batch.Casts |= mesh.Casts;
        batch.IsSeen |= !mesh.Unseen;
        bool isFading = material.DissolveAmount > 0 || material.Colour.A < 1;
        batch.IsFading |= isFading;
        ref var instance = ref !isFading && !mesh.Unseen && _opening.Opens(mesh) ? ref batch.AddOpened() : ref batch.Add();
        var place = transform.Position + mesh.Behind;
        instance.Place(place, transform.Rotation, transform.Scale);
        // The ground shows its colours as they are written, whatever the light.
        var tint = mesh.Role == MeshRole.Ground ? material.Colour * _groundTint : material.Colour;
        float line = !isFigure ? 0 : material.OutlineWidth >= 0 ? material.OutlineWidth : mesh.Outline;
        instance.Tint = new Vector4(tint.R, tint.G, tint.B, material.IsCharred ? ModelInstance.Charred : line * _frame.Scale);
        instance.Fading = new Vector2(material.DissolveAmount, material.Colour.A);
        instance.Rim = isFading || material.IsCharred ? 0 : material.RimWidth * _frame.Scale;
        instance.Raise = mesh.IsKept ? _opening.Foremost : 0;
        batch.HasRim |= instance.Rim > 0;
        instance.Bend = _wind.BendAt(place, mesh.Sway);
        instance.Casts = mesh.Casts;
        if (!isFigure || _detail.HasLines) batch.Hulls = batch.Count;
    }

    void Add(Particles effect, MeshData body)
    {
        // An empty batch would be taken anew by the next effect, and then be drawn twice.
        if (effect.Flying.Length == 0) return;
        var batch = Take(body);
        batch.Role = MeshRole.Figure;
        batch.Casts = batch.IsSeen = true;
        var axis = Vector3.Normalize(new Vector3(0.6f, 0.5f, 0.62f));
        foreach (ref readonly var particle in _detail.Choose(effect.Flying))
        {
            ref var instance = ref batch.Add();
            instance.Place(effect.PlaceOf(particle), Rotations.About(axis, particle.Angle), new Vector3(particle.Size));
            instance.Tint = new Vector4(particle.Colour.R, particle.Colour.G, particle.Colour.B, _frame.Scale);
            (instance.Fading, instance.Bend, instance.Rim, instance.Raise, instance.Casts) = (new Vector2(0, particle.Colour.A), default, 0, 0, true);
            batch.IsFading |= particle.Colour.A < 1;
        }
        if (_detail.HasLines) batch.Hulls = batch.Count;
    }

    static float TopOf(Mesh mesh)
    {
        var (low, high) = mesh.Data.Box;
        return MathF.Round(-MathF.Min(mesh.Transform.ToWorld(low).Z, mesh.Transform.ToWorld(high).Z), 4);
    }

    static int CountTriangles(in Frame frame)
    {
        int corners = 0;
        foreach (var mesh in frame.Scenery.Meshes.Items)
            if (mesh is { IsInView: true, Role: MeshRole.Figure } && frame.Sees(mesh)) corners += mesh.Data.Corners.Length;
        return corners / 3;
    }

    static Colour LightOnGround(Atmosphere air)
    {
        float sun = -air.Sun.Z;
        return new Colour(1 / (air.Sky.R + air.SunColour.R * sun), 1 / (air.Sky.G + air.SunColour.G * sun), 1 / (air.Sky.B + air.SunColour.B * sun));
    }

    ModelBatch Take(MeshData mesh)
    {
        var batch = ModelBatch.Of(mesh);
        if (batch.Count > 0) return batch;
        batch.Number = _batches.Count;
        _batches.Add(batch);
        return batch;
    }

    void Prepare(ShaderProgram program)
    {
        var air = _frame.Scenery.Atmosphere;
        program.Use();
        program.Set("view", _frame.View.Matrix);
        program.Set("sun", air.Sun);
        program.Set("sunColour", air.SunColour);
        program.Set("sky", air.Sky);
        program.Set("earth", air.Earth);
        program.Set("spot", air.Spot);
        program.Set("haze", new Vector4(_frame.Middle, air.HazeFrom, air.HazeDepth));
        program.Set("hazeColour", air.Haze.ToVector());
        program.Set("outline", air.Outline);
        program.Set("size", _frame.Size);
    }
}
