using System.Runtime.InteropServices;

namespace Drellix.Engine.Rendering.Models;

/// <summary>The meshes of a world. Objects of the same shapes share one, however they came to be.</summary>
public sealed class MeshLibrary
{
    /// <summary>Triangles up to which the lists of a mesh are kept for the next one. The ground of some levels has far more.</summary>
    const int Usual = 4096;

    readonly Dictionary<ulong, MeshData> _byShapes = [];
    readonly List<Shape> _shapes = [];
    MeshWorkbench _bench = new();

    /// <summary>All shapes of one object.</summary>
    public MeshData OfShapes(SceneObject thing, MeshDetail detail = MeshDetail.Free)
    {
        ulong key = 1 + (ulong)detail;
        foreach (var component in thing.Components)
            if (component is Shape { Enabled: true } shape)
            {
                _shapes.Add(shape);
                shape.AddTo(ref key);
            }
        if (!_byShapes.TryGetValue(key, out var mesh))
        {
            mesh = Build(detail, builder =>
            {
                foreach (var shape in _shapes) shape.Build(builder, Matrix4x4.Identity);
            });
            _byShapes.Add(key, mesh);
        }
        _shapes.Clear();
        return mesh;
    }

    /// <summary>An object and all below it, each at its place, as one piece.</summary>
    public MeshData OfTree(SceneObject top, MeshDetail detail = MeshDetail.Free)
    {
        ulong key = 11 + (ulong)detail;
        AddTree(top, Matrix4x4.Identity, ref key, null);
        if (!_byShapes.TryGetValue(key, out var mesh)) _byShapes.Add(key, mesh = BuildTree(top, detail));
        return mesh;
    }

    /// <summary>Lets go of the meshes that nothing in the running scenes shows, with the host's copies of them.</summary>
    internal void Sweep(SceneManager scenes)
    {
        var used = new HashSet<MeshData>();
        foreach (var mesh in scenes.FindAll<Mesh>(withInactive: true))
            if (mesh.KnownData is { } data) used.Add(data);
        foreach (var effect in scenes.FindAll<Particles>(withInactive: true))
            if (effect.BodyMesh is { } body) used.Add(body);
        foreach (var (key, mesh) in _byShapes)
        {
            if (used.Contains(mesh)) continue;
            mesh.Release();
            _byShapes.Remove(key);
        }
    }

    MeshData BuildTree(SceneObject top, MeshDetail detail) => Build(detail, builder =>
    {
        ulong unused = 0;
        AddTree(top, Matrix4x4.Identity, ref unused, builder);
    });

    /// <summary>What moves on the field gets coarser forms as well, since there may be many of it.</summary>
    MeshData Build(MeshDetail detail, Action<MeshBuilder> add)
    {
        var coarse = detail switch
        {
            MeshDetail.Free => Build(MeshDetail.Coarse, add),
            MeshDetail.Coarse => Build(MeshDetail.Bulk, add),
            _ => null,
        };
        var builder = new MeshBuilder(_bench) { Detail = detail };
        if (detail == MeshDetail.Bulk) builder.Survey(add);
        add(builder);
        var mesh = builder.Build(coarse);
        if (_bench.Triangles.Count > Usual) _bench = new MeshWorkbench();
        return mesh;
    }

    /// <summary>Adds the shapes to the key or, when there is a builder, to that.</summary>
    static void AddTree(SceneObject thing, in Matrix4x4 place, ref ulong key, MeshBuilder? builder)
    {
        foreach (var component in thing.Components)
            if (component is Shape { Enabled: true } shape)
            {
                if (builder is not null) shape.Build(builder, place);
                else shape.AddTo(ref key);
            }
        foreach (var child in thing.Transform.Children)
        {
            if (!child.Object.IsSwitchedOn) continue;
            var below = Matrix4x4.CreateScale(child.LocalScale) * Matrix4x4.CreateFromQuaternion(child.LocalRotation)
                * Matrix4x4.CreateTranslation(child.LocalPosition) * place;
            Mix(ref key, MemoryMarshal.AsBytes(new ReadOnlySpan<Matrix4x4>(in below)));
            AddTree(child.Object, below, ref key, builder);
        }
    }

    /// <summary>Folds the bytes of plain values into a key.</summary>
    internal static void Mix(ref ulong key, ReadOnlySpan<byte> bytes)
    {
        foreach (uint word in MemoryMarshal.Cast<byte, uint>(bytes))
        {
            key = (key ^ word) * 0x9E3779B97F4A7C15;
            key ^= key >> 29;
        }
    }
}
