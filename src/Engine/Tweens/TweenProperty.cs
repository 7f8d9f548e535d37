namespace Drellix.Engine.Tweens;

/// <summary>A member that tweens read and write. Keep it in a static field: then its tweens allocate nothing.</summary>
public abstract class TweenProperty
{
    internal abstract TweenValue Read(object target);

    internal abstract void Write(object target, in TweenValue value);
}

/// <typeparam name="TValue">int, long, float, double, Vector2, Vector3, Colour, or Quaternion, which turns the shortest way.</typeparam>
public sealed class TweenProperty<TTarget, TValue>(Func<TTarget, TValue> get, Action<TTarget, TValue> set) : TweenProperty
    where TTarget : class where TValue : struct
{
    internal override TweenValue Read(object target) => TweenValue.Of(get((TTarget)target));

    internal override void Write(object target, in TweenValue value) => set((TTarget)target, value.To<TValue>());
}
