namespace Drellix.Game.Battle.Units;

// What keeps all harm from a unit for the time being.

public partial class BaseEnemy
{
    int _guards;

    /// <summary>Hits show as 0 until all who guard it have let go.</summary>
    public virtual bool IsGuarded => _guards > 0;

    public void Guard() => _guards++;

    public void Unguard() => _guards--;
}
