namespace Drellix.Game.Battle.Units;

/// <summary>Which target of its scene one unit attacks now.</summary>
public interface IEnemyTarget
{
    int TargetIndex { get; }

    float TargetHalfSize { get; }

    void SetTargetIndex(int newIndex);

    Vector3 GetCurrentTargetPosition();

    Transform? GetCurrentTargetTransform();
}
