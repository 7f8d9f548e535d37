namespace Drellix.Game.Battle.Strategies;

/// <summary>The shape of a round. Several paths may share it, each at its own place.</summary>
[Partner]
public sealed class PatronGroup : Component
{
    [Setting("In their order.")] public Transform[] PatronPoints { get; private set; } = [];
}
