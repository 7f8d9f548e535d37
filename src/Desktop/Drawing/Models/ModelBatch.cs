using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drellix.Desktop.Drawing.Models;

/// <summary>A mesh on the graphics card with all its copies of this picture: one call draws them.</summary>
public sealed unsafe class ModelBatch : IDisposable
{
    const int SignedByte = 0x1400, First = 4, Rows = 5;

    readonly uint _array, _vertices, _indices;
    readonly int _corners;
    uint _buffer;
    int _room;
    ModelInstance[] _instances = new ModelInstance[8];

    public ModelBatch(MeshData mesh)
    {
        if (mesh.Vertices.Length > ushort.MaxValue) throw new ArgumentException("A mesh has at most 65,535 different vertices; draw it in parts.");
        Mesh = mesh;
        _corners = mesh.Corners.Length;
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        int size = sizeof(MeshVertex);
        fixed (MeshVertex* vertices = mesh.Vertices) _vertices = Rlgl.LoadVertexBuffer(vertices, mesh.Vertices.Length * size, false);
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, size, 0);
        Rlgl.SetVertexAttribute(1, 3, SignedByte, true, size, 12);
        Rlgl.SetVertexAttribute(2, 3, SignedByte, true, size, 16);
        Rlgl.SetVertexAttribute(3, 4, Rlgl.UNSIGNED_BYTE, true, size, 20);
        for (uint i = 0; i < First; i++) Rlgl.EnableVertexAttribute(i);
        var indices = new ushort[_corners * 2];
        for (int i = 0; i < _corners; i++) (indices[i], indices[_corners + i]) = ((ushort)mesh.Corners[i], (ushort)mesh.Hull[i]);
        fixed (ushort* first = indices) _indices = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Grow();
        Rlgl.DisableVertexArray();
    }

    public int Count { get; private set; }

    public MeshData Mesh { get; }

    /// <summary>Kept shadows of walls; null for a pose that was seen only once.</summary>
    public Dictionary<ShadowPose, ShadowOutlines?> Shadows { get; } = [];

    /// <summary>How many of the copies, from the first on, have an outline and a shadow.</summary>
    public int Hulls { get; set; }

    public ReadOnlySpan<ModelInstance> Lined => _instances.AsSpan(0, Hulls);

    public MeshRole Role { get; set; }

    /// <summary>Some copy dissolves or is see-through, which takes the slower shader.</summary>
    public bool IsFading { get; set; }

    /// <summary>How many of the copies, the last ones, stand before what has to be seen, which takes a shader of its own.</summary>
    public int Opened { get; private set; }

    /// <summary>Some copy has a pale rim.</summary>
    public bool HasRim { get; set; }

    /// <summary>The squad may be below it, so it opens wherever it hides that; a plain wall only where it stands before it.</summary>
    public bool IsPassedBelow { get; set; }

    /// <summary>Counts the batches of this picture in the order in which they were found.</summary>
    public int Number { get; set; }

    /// <summary>How far its highest copy reaches above the map, in world units; known for the ground only.</summary>
    public float Top { get; set; }

    /// <summary>Some copy casts a shadow.</summary>
    public bool Casts { get; set; }

    /// <summary>Some copy is more than a shadow.</summary>
    public bool IsSeen { get; set; }

    public static ModelBatch Of(MeshData mesh) => (ModelBatch)(mesh.Drawn ??= new ModelBatch(mesh));

    public ref ModelInstance Add()
    {
        if (Count == _instances.Length) Array.Resize(ref _instances, Count * 2);
        int at = Count++ - Opened;
        if (Opened > 0) _instances[Count - 1] = _instances[at];
        return ref _instances[at];
    }

    public ref ModelInstance AddOpened()
    {
        if (Count == _instances.Length) Array.Resize(ref _instances, Count * 2);
        Opened++;
        return ref _instances[Count++];
    }

    /// <summary>False where the wind moves a copy.</summary>
    public bool TryAddTo(ref Fingerprint look)
    {
        var copies = _instances.AsSpan(0, Count);
        foreach (ref readonly var copy in copies)
            if (copy.Bend != default) return false;
        look.Add((RuntimeHelpers.GetHashCode(Mesh), Count, Hulls, (int)Role));
        look.Add(MemoryMarshal.AsBytes(copies));
        return true;
    }

    public void Clear() => (Top, Count, Hulls, Opened, IsFading, HasRim, Casts, IsSeen) = (float.MinValue, 0, 0, 0, false, false, false, false);

    public void Upload()
    {
        if (Count == 0) return;
        if (_room < Count) Grow();
        fixed (ModelInstance* instances = _instances) Rlgl.UpdateVertexBuffer(_buffer, instances, Count * ModelInstance.Size, 0);
    }

    public void Draw() => Draw(0, Count - Opened);

    public void DrawOpened() => DrawOpened(from: 0);

    /// <summary>For outlines, which need no normals or colours.</summary>
    public void DrawHull() => Draw(_corners, Math.Min(Hulls, Count - Opened));

    public void DrawOpenedHull()
    {
        if (Hulls == Count) DrawOpened(_corners);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_indices);
        Rlgl.UnloadVertexBuffer(_buffer);
    }

    void DrawOpened(int from)
    {
        if (Opened == 0) return;
        BeginCopiesAt(Count - Opened);
        Draw(from, Opened);
        BeginCopiesAt(0);
    }

    void Draw(int from, int copies)
    {
        if (copies == 0 || _corners == 0 || !IsSeen) return;
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElementsInstanced(from, _corners, null, copies);
    }

    void Grow()
    {
        if (_buffer != 0) Rlgl.UnloadVertexBuffer(_buffer);
        _room = _instances.Length;
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, _room * ModelInstance.Size, true);
        for (uint i = 0; i <= Rows; i++)
        {
            Rlgl.EnableVertexAttribute(First + i);
            Rlgl.SetVertexAttributeDivisor(First + i, 1);
        }
        BeginCopiesAt(0);
    }

    /// <summary>The next call draws copies from this one on.</summary>
    void BeginCopiesAt(int first)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.EnableVertexBuffer(_buffer);
        for (uint i = 0; i < Rows; i++)
            Rlgl.SetVertexAttribute(First + i, 4, Rlgl.FLOAT, false, ModelInstance.Size, first * ModelInstance.Size + (int)i * 16);
        Rlgl.SetVertexAttribute(First + Rows, 2, Rlgl.FLOAT, false, ModelInstance.Size, first * ModelInstance.Size + Rows * 16);
    }
}
