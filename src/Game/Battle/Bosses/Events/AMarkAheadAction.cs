namespace Drellix.Game.Battle.Bosses;

/// <summary>Puts a mark on the way ahead of the squad. An heir says how far.</summary>
public abstract class AMarkAheadAction : AInstantAction
{
    [Setting("The mark.", Required = true)] Transform _mileStone;
    [Setting("World units.")] protected float _predictDistant = 10;
    [Setting("The mark lies there.")] Calls _onTargetAimed = new();
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly PlayerTransform _playerTransform;

    protected abstract float DistanceFor(Vector3 squad);

    protected override void Do()
    {
        var squad = _playerTransform.GetPosition;
        var ahead = _player.Get<PlayerMovement>()!.Ahead;
        _mileStone.Position = squad.WithZ(0) + (ahead * DistanceFor(squad)).At(0);
        _onTargetAimed.Run();
    }
}
