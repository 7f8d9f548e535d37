namespace Drellix.Game.Battle.Combat;

/// <summary>A round mark on the ground that warns: controls above it let one see it.</summary>
public sealed class DangerMark : Component
{
    [Setting("World units.")] float _radius = 1;

    public float Radius => _radius;

    protected override void OnEnabled() => World.Part<DangerMarks>().Shown.Add(this);

    protected override void OnDisabled() => World.Part<DangerMarks>().Shown.Remove(this);
}

public sealed class DangerMarks
{
    public List<DangerMark> Shown { get; } = [];
}
