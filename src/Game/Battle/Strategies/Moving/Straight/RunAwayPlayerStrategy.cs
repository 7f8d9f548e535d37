namespace Drellix.Game.Battle.Strategies;

/// <summary>Away from the squad, up the map rather than down, where nothing stands in the way.</summary>
public sealed class RunAwayPlayerStrategy : AFixedWayStrategy
{
    const int Aside = 30;

    /// <summary>World units of a flight that should be free.</summary>
    const float Far = 10;

    [Inject] readonly PlayerTransform _playerTrans;

    protected override Vector2 ChooseWay()
    {
        float angle = Vectors.AngleBetween(Vector2.UnitX, Here - _playerTrans.GetPosition.Flat());
        return FreeWay(Angles.DirectionFromRight(angle) * Far, Aside);
    }
}
