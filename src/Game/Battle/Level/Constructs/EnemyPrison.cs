namespace Drellix.Game.Battle.Level;

/// <summary>Holds prisoners until it is shot open.</summary>
[Coming]
public sealed class EnemyPrison : ADestroyableConstruct
{
    int _prisonID;

    /// <summary>Counted by the level, from 0.</summary>
    public void SetID(int id) => _prisonID = id;
}
