namespace Drellix.Game.Battle.Bosses;

/// <summary>Puts something somewhere else at once, while nobody sees it.</summary>
public abstract class APlacingAction : AInstantAction
{
    [Setting("What is moved.", Required = true)] Transform _moveTransform;
    [Setting("Looks where it should; what is moved without one.")] Transform? _rotateBody;

    protected void Place(Vector3 place, Vector3 look)
    {
        _moveTransform.Position = place.WithZ(_moveTransform.Position.Z);
        Heading.SnapTo(_rotateBody ?? _moveTransform, look);
    }
}

/// <summary>To a frame around the arena, never twice to the same side. It looks at the squad.</summary>
public sealed class RandomBossPositionOnPathAction : APlacingAction
{
    [Setting] RectanglePath _limitPath;
    [Inject] readonly PlayerTransform _playerTransform;

    protected override void Do() => Place(_limitPath.GetPointOnPath(), _playerTransform.GetPosition);
}

/// <summary>To a mark.</summary>
public sealed class SetHelicopterPositionAction : APlacingAction
{
    [Setting(Required = true)] Transform _target;
    [Setting("It looks there.", Required = true)] Transform _rotateToTransform;

    protected override void Do() => Place(_target.Position, _rotateToTransform.Position);
}
