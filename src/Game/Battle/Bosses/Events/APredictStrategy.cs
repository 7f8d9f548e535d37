namespace Drellix.Game.Battle.Bosses;

/// <summary>Says where the squad is about to be.</summary>
public abstract class APredictStrategy : Component
{
    public abstract Vector3 GetPredictPosition();
}

/// <summary>The squad goes on as it drives.</summary>
public sealed class PredictPlayerForward : APredictStrategy
{
    [Setting("World units ahead of it.")] float _predictDistance = 6;
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly PlayerTransform _playerTransform;

    public override Vector3 GetPredictPosition() =>
        _playerTransform.GetPosition + (_player.Get<PlayerMovement>()!.Ahead * _predictDistance).At(0);
}
