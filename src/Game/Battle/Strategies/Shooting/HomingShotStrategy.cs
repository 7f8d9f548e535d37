namespace Drellix.Game.Battle.Strategies;

/// <summary>One bullet that turns after the target.</summary>
public class HomingShotStrategy : ASingleShootStrategy<VlyHomingShot>;

/// <summary>One after the other. They turn after the target.</summary>
public sealed class HomingShootCoroutineStrategy : HomingShotStrategy
{
    public override void Shoot() => gun.Shot();
}
