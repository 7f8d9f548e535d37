namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// Dashes at the squad, straight on to where that was as the run began, or past what stands there. Its speed is a factor on that of
/// its table.
/// </summary>
public sealed class RunTowardPlayerStragety : AFixedWayStrategy
{
    const int Aside = 8;

    [Inject] readonly PlayerTransform _player;

    protected override Vector2 ChooseWay() => FreeWay(_player.GetPosition.Flat() - Here, Aside) * TableSpeed;
}
