namespace Drellix.Game.UI.Battle.Texts;

/// <summary>Lets texts that pop up quickly at one place stand side by side, so that each can be read.</summary>
public sealed class TextScatter
{
    /// <summary>Canvas units from the place, in turn.</summary>
    static readonly Vector2[] _steps = [new(0, 0), new(64, 26), new(-64, 14), new(30, 58), new(-34, 46), new(92, -12), new(-92, -22)];

    int _next;

    public Vector2 Next() => _steps[_next++ % _steps.Length];
}
