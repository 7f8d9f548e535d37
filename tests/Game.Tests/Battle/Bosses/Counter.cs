namespace Drellix.Game.Tests.Battle.Bosses;

/// <summary>Counts what content wires to it.</summary>
sealed class Counter : Component
{
    public int Count { get; private set; }

    public void Add() => Count++;
}

/// <summary>Wants to be ten world units above its start.</summary>
sealed class GoUp : AEnemyMoveStrategy
{
    float? _from;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _from ??= Transform.Position.Y;
        return new Vector2(Transform.Position.X, _from.Value + 10);
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => Quaternion.Identity;
}
