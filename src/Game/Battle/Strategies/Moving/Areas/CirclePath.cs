namespace Drellix.Game.Battle.Strategies;

/// <summary>A circle around its own place, on which something flies.</summary>
[Partner]
public sealed class CirclePath : Component
{
    [Setting("World units.")] public float Radius { get; private set; } = 5;
}
