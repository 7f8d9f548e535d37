namespace Drellix.Game.App.Field.Shadows;

/// <summary>Puts a mark on the ground where a flying thing is seen.</summary>
public sealed class TransformProjector : GroundProjector
{
    [Setting("What is put on the ground.")] Transform? _projectedTrans;

    [Setting("What flies.")] Transform? _targetToFollow;

    protected override Transform? Seen => _targetToFollow;

    protected override Transform? Placed => _projectedTrans;
}
