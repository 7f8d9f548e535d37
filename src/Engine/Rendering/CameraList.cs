namespace Drellix.Engine.Rendering;

/// <summary>The cameras that are switched on, in the order in which they draw.</summary>
public sealed class CameraList
{
    readonly List<Camera> _all = [];

    public int Count => _all.Count;

    public Camera this[int index] => _all[index];

    /// <summary>The one that draws first: the game's eye.</summary>
    public Camera? Main => _all.Count > 0 ? _all[0] : null;

    internal void Add(Camera camera)
    {
        int at = _all.Count;
        while (at > 0 && _all[at - 1].Order > camera.Order) at--;
        _all.Insert(at, camera);
    }

    internal void Remove(Camera camera) => _all.Remove(camera);
}
