using Drellix.Desktop.Drawing.Shaders;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>Draws everything flat, layer by layer, out of one buffer and one texture.</summary>
public sealed partial class FlatPass(World world) : IDisposable
{
    /// <summary>How far the soft dark rim at the foot of a wall reaches, in world units.</summary>
    const float FootShade = 0.36f;

    /// <summary>Marks on the ground are drawn this high, or they would fight with it.</summary>
    const float GroundLift = 0.03f;

    /// <summary>How much of a danger shows through the wall that hides it.</summary>
    const float DangerOnWalls = 0.5f;

    static readonly Comparison<FlatVisual> _byOrder = (a, b) => a.Order.CompareTo(b.Order);

    readonly ShaderProgram _pictureShader = new("flat.frag", "flat.vert");
    /// <summary>For the few shapes that are worked out pixel by pixel.</summary>
    readonly ShaderProgram _formShader = new("form.frag", "flat.vert");
    readonly PictureBook _pictures = new(world);
    readonly FlatBatch _quads = new();
    readonly Crowding _crowding = new();
    /// <summary>The few that ask for an order of their own.</summary>
    readonly List<FlatVisual> _ordered = [];
    Frame _frame;
    bool _isForming, _isPooling, _isSmooth = true;
    /// <summary>Discs of pools that were drawn in this picture.</summary>
    int _pooled;
    /// <summary>0 for what no model hides.</summary>
    float _lift;
    float _strength = 1;

    /// <summary>Nothing flat is there to be drawn.</summary>
    public static bool IsEmpty(Scenery scenery) =>
        scenery.Sprites.Count + scenery.Strokes.Count + scenery.Trails.Count + scenery.Patches.Count
        + scenery.Shadows.Count + scenery.Particles.Count == 0;

    public void Begin(in Frame frame)
    {
        _frame = frame;
        _crowding.Begin(frame);
        _quads.WhenFull ??= Flush;
        _pictures.WhenFull ??= Flush;
    }

    /// <summary>
    /// Only walls are there yet, so it shows on nothing else: figures and the ground are drawn over it. Alpha keeps telling that no
    /// shadow falls on a wall.
    /// </summary>
    public void DrawDangerOnWalls()
    {
        if (!HasDanger()) return;
        (_lift, _strength) = (0, DangerOnWalls);
        Rlgl.ColorMask(true, true, true, false);
        Add(SortingLayer.Danger);
        Flush();
        Rlgl.ColorMask(true, true, true, true);
        _strength = 1;
    }

    /// <summary>What lies on the ground, around the models that were drawn before.</summary>
    public void DrawGround()
    {
        (_lift, _pooled) = (GroundLift, 0);
        foreach (var mesh in _frame.HasGround ? _frame.Scenery.Meshes.Items : [])
            if (mesh is { IsInView: true, Role: MeshRole.Wall, Casts: true, Unseen: false } && _frame.Sees(mesh)) AddFoot(mesh);
        foreach (var shadow in _frame.Scenery.Shadows.Items)
            if (shadow is { IsInView: true } && _frame.Sees(shadow)) Add(shadow);
        Add(SortingLayer.Ground);
        Add(SortingLayer.Danger);
        Flush();
    }

    public void DrawAbove()
    {
        _lift = 0;
        Add(SortingLayer.Default);
        Add(SortingLayer.Shots);
        Add(SortingLayer.Indicator);
        Flush();
    }

    public void Dispose()
    {
        _pictureShader.Dispose();
        _formShader.Dispose();
        _pictures.Dispose();
        _quads.Dispose();
    }

    void Flush()
    {
        if (_lift > 0) Rlgl.EnableDepthTest();
        else Rlgl.DisableDepthTest();
        if (_isPooling) Rlgl.EnableDepthMask();
        else Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        var shader = _isForming ? _formShader : _pictureShader;
        shader.Use();
        shader.Set("view", _frame.View.Matrix);
        shader.Set("lift", _lift);
        shader.Set("strength", _strength);
        _pictures.Use(_isSmooth);
        _quads.Flush();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    /// <summary>Pictures and worked-out shapes take turns; what came before is drawn first.</summary>
    /// <param name="isPooling">What comes later and lies lower is hidden by it.</param>
    void Form(bool isForming, bool isPooling = false)
    {
        if (isForming == _isForming && isPooling == _isPooling) return;
        Flush();
        (_isForming, _isPooling) = (isForming, isPooling);
    }

    /// <summary>
    /// Pictures come in sizes close to those on the screen. Where no graphics card draws, smoothing them as well would cost half as much
    /// again, so only enlarged ones have it.
    /// </summary>
    void Smooth(bool isNeeded)
    {
        bool isSmooth = isNeeded || Window.HasGraphicsCard;
        if (isSmooth == _isSmooth) return;
        Flush();
        _isSmooth = isSmooth;
    }

    void Add(SortingLayer layer)
    {
        var scenery = _frame.Scenery;
        _ordered.Clear();
        Gather(scenery.Sprites, layer);
        Gather(scenery.Strokes, layer);
        Gather(scenery.Trails, layer);
        Gather(scenery.Patches, layer);
        // Lists this short are sorted in place without a temporary, and equals may come in any order.
        if (_ordered.Count > 1) _ordered.Sort(_byOrder);
        int next = 0;
        while (next < _ordered.Count && _ordered[next].Order < 0) Add(_ordered[next++]);
        AddEffects(layer, isBelow: true);
        foreach (var patch in scenery.Patches.Items)
            if (Belongs(patch, layer)) Add(patch!);
        foreach (var trail in scenery.Trails.Items)
            if (Belongs(trail, layer)) Add(trail!);
        foreach (var stroke in scenery.Strokes.Items)
            if (Belongs(stroke, layer)) Add(stroke!);
        foreach (var sprite in scenery.Sprites.Items)
            if (Belongs(sprite, layer)) Add(sprite!);
        AddEffects(layer, isBelow: false);
        while (next < _ordered.Count) Add(_ordered[next++]);
    }

    bool HasDanger()
    {
        foreach (var sprite in _frame.Scenery.Sprites.Items)
            if (sprite is { IsInView: true, SortingLayer: SortingLayer.Danger }) return true;
        return false;
    }

    void AddEffects(SortingLayer layer, bool isBelow)
    {
        foreach (var effect in _frame.Scenery.Particles.Items)
            if (effect is { IsInView: true, Body: null } && effect.SortingLayer == layer && effect.Below == isBelow && _frame.Sees(effect)) Add(effect);
    }

    void Gather<T>(Registry<T> looks, SortingLayer layer) where T : FlatVisual
    {
        foreach (var look in looks.Items)
            if (look is { IsInView: true, Order: not 0 } && look.SortingLayer == layer && _frame.Sees(look)) _ordered.Add(look);
    }

    bool Belongs(FlatVisual? look, SortingLayer layer) =>
        look is { IsInView: true, Order: 0 } && look.SortingLayer == layer && _frame.Sees(look);

    void Add(FlatVisual look)
    {
        switch (look)
        {
            case Sprite sprite: Add(sprite); break;
            case Stroke stroke: Add(stroke); break;
            case Trail trail: Add(trail); break;
            case Patch patch: Add(patch); break;
        }
    }
}
