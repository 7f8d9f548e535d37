namespace Drellix.Game.Battle.Strategies;

/// <summary>Flees, up the map rather than down: one that the squad has passed runs past it again.</summary>
public sealed class AgentRunAwayMoveStrategy : ABaseAgentMoveStrategy
{
    /// <summary>World units of a flight.</summary>
    const float Way = 15;

    /// <summary>Degrees that each of two draws may turn it aside.</summary>
    const int Aside = 30;

    [Inject] readonly PlayerTransform _playerTrans;

    public override void OnExecute()
    {
        base.OnExecute();
        float angle = Vectors.AngleBetween(Vector2.UnitX, (Here - _playerTrans.GetPosition).Flat());
        angle += World.Random.Range(-Aside, Aside) + World.Random.Range(-Aside, Aside);
        var place = Here + (Angles.DirectionFromRight(angle) * Way).At(0);
        _agent.Destination = World.Paths.Nearest(place)?.Position ?? place;
    }

    public override Vector2 ComputeNextMovement(float deltaTime) => Follow();
}
