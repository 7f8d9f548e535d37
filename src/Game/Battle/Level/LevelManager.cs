namespace Drellix.Game.Battle.Level;

/// <summary>Leads a battle from its start to victory or defeat.</summary>
[Coming]
public sealed class LevelManager : Singleton<LevelManager>
{
    public LevelState LevelState { get; private set; }
}
