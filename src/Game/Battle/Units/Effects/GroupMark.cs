namespace Drellix.Game.Battle.Units;

/// <summary>Shows one sign for a whole group: while another of its kind stands close by, it keeps hidden. Many would hide who is below them.</summary>
public sealed class GroupMark : Component
{
    /// <summary>In world units.</summary>
    const float Near = 2.6f;

    Sprite Sign => Object.Get<Sprite>()!;

    protected override void OnEnabled()
    {
        var shown = World.Part<List<GroupMark>>();
        Sign.Enabled = !IsTold(shown);
        if (Sign.Enabled) shown.Add(this);
    }

    protected override void OnDisabled() => World.Part<List<GroupMark>>().Remove(this);

    bool IsTold(List<GroupMark> shown)
    {
        foreach (var other in shown)
            if (other.Sign.Icon == Sign.Icon && Vector2.DistanceSquared(other.Transform.Position.Flat(), Transform.Position.Flat()) < Near * Near) return true;
        return false;
    }
}
