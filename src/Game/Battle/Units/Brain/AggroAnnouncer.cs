namespace Drellix.Game.Battle.Units;

/// <summary>Hands the call of a unit on to all others on screen, through walls.</summary>
public sealed class AggroAnnouncer : Component
{
    public void AnnounceOther(EnemyAggroSignal signal)
    {
        var caller = signal.enemy;
        float range = caller.GetEnemyRecord().AggroSpreadRange;
        var others = LevelManager.Instance.OnScreenEnemies;
        for (int i = others.Count - 1; i >= 0; i--)
        {
            var other = others[i];
            if (other != caller && Vector3.Distance(other.Transform.Position, caller.Transform.Position) < range) other.ListenAggroSignal();
        }
    }
}
