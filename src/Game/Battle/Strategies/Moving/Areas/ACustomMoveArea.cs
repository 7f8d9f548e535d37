namespace Drellix.Game.Battle.Strategies;

/// <summary>Gives strategies one goal after the other.</summary>
[Partner]
public abstract class ACustomMoveArea : Component
{
    public abstract Vector3 GetRandomPosition();
}
