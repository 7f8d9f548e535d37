namespace Drellix.Engine.Tests;

/// <summary>Gives the draws that a test names, in order, each kept within what is asked; then goes on with a fixed seed.</summary>
public sealed class ScriptedRandom(params IEnumerable<float> draws) : RandomSource(1)
{
    readonly Queue<float> _draws = new(draws);

    public int Left => _draws.Count;

    public void Add(params ReadOnlySpan<float> draws)
    {
        foreach (float draw in draws) _draws.Enqueue(draw);
    }

    public override int Range(int from, int to) =>
        _draws.TryDequeue(out float draw) ? Math.Clamp((int)draw, from, Math.Max(from, to - 1)) : base.Range(from, to);

    public override float Range(float from, float to) =>
        _draws.TryDequeue(out float draw) ? Math.Clamp(draw, MathF.Min(from, to), MathF.Max(from, to)) : base.Range(from, to);
}
