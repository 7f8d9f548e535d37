namespace Drellix.Game.Battle.Strategies;

/// <summary>Goes to a place beside the squad, at attack range. Each run has one.</summary>
public abstract class ASidePointMoveStrategy : ABaseAgentMoveStrategy
{
    /// <summary>Degrees from the straight way to the squad, and by how much that varies.</summary>
    const int Side = 90, Aside = 30;

    [Setting("A turret that aims at the squad meanwhile.")] Transform? _aimingBody;
    [Setting("Degrees a second of the turret.")] float _rotateSpeed = 720;
    [Inject] readonly PlayerTransform _playerTrans;

    public override void OnExecute()
    {
        base.OnExecute();
        var squad = _playerTrans.GetPosition;
        float angle = Vectors.SignedAngle(Vector2.UnitX, (squad - Here).Flat());
        angle += NextSide() * Side + World.Random.Range(-Aside, Aside);
        _agent.Destination = squad + (Angles.DirectionFromRight(angle) * _base.GetEnemyRecord().AttackRange).At(0);
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (_aimingBody is not null) Heading.TurnTo(_aimingBody, _playerTrans.GetPosition, _rotateSpeed);
        return Follow();
    }

    /// <returns>1 or -1.</returns>
    protected virtual int NextSide() => World.Random.Range(0, 2) == 0 ? -1 : 1;
}

/// <summary>Seldom takes one side more than twice in a row.</summary>
public sealed class AgentMoveAroundStrategy : ASidePointMoveStrategy
{
    /// <summary>The sides of the last run and of the one before; 0 for none.</summary>
    int _last1Way, _last2Way;

    protected override int NextSide()
    {
        int side = base.NextSide();
        if (side != _last1Way)
        {
            side = base.NextSide();
            if (_last1Way != 0 && _last1Way == _last2Way) side = -_last1Way;
        }
        _last2Way = _last1Way;
        _last1Way = side;
        return side;
    }
}

public sealed class AgentShipMoveAroundStrategy : ASidePointMoveStrategy;

/// <summary>A boat: it turns slowly and only moves ahead.</summary>
public sealed class ShipMoveAroundStrategy : ASidePointMoveStrategy
{
    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 60;

    [Setting("The hull.")] Transform rotateBody;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var way = base.ComputeNextMovement(deltaTime) - Here.Flat();
        return SailingHull.Sail(rotateBody, Here, way, _agent, TurnSpeed, deltaTime);
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => rotateBody.Rotation;
}
