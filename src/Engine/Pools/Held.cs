namespace Drellix.Engine.Pools;

/// <summary>
/// A pooled object or component held over time. An object that went back to its pool is still alive; this reads as missing
/// once it was taken again, so that late callbacks cannot touch its next life.
/// </summary>
public readonly struct Held<T>(T thing) where T : class
{
    readonly T? _thing = thing;
    readonly int _generation = ObjectOf(thing)?.Generation ?? 0;

    public T? Value => _thing.IsAlive() && ObjectOf(_thing)?.Generation == _generation ? _thing : null;

    static SceneObject? ObjectOf(T? thing) => thing switch
    {
        SceneObject on => on,
        Component component => component.Object,
        Transform transform => transform.Object,
        _ => null,
    };
}
