namespace Drellix.Game.Battle.Level;

/// <summary>Ground that knows who is on it, friend and foe. Whoever flies above it does not count.</summary>
public abstract class AHazardGround : Component
{
    [Inject] readonly PlayerCombat _squad;

    readonly List<BaseEnemy> _enemies = [];
    int _squadContacts;

    public bool HasSquad => _squadContacts > 0;

    public bool HasEnemy => Enemies.Count > 0;

    protected PlayerCombat Squad => _squad;

    /// <summary>Only those who live.</summary>
    protected List<BaseEnemy> Enemies
    {
        get
        {
            for (int i = _enemies.Count - 1; i >= 0; i--)
                if (!IsThere(_enemies[i])) _enemies.RemoveAt(i);
            return _enemies;
        }
    }

    protected static bool IsThere(BaseEnemy enemy) => enemy.IsAlive() && !enemy.IsDestroyed();

    protected virtual void OnSquadEntered()
    {
    }

    protected virtual void OnSquadLeft()
    {
    }

    protected virtual void OnEnemyEntered(BaseEnemy enemy)
    {
    }

    /// <summary>Also when it has died here.</summary>
    protected virtual void OnEnemyLeft(BaseEnemy enemy)
    {
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (IsSquad(contact))
        {
            _squadContacts++;
            if (_squadContacts == 1) OnSquadEntered();
        }
        else if (EnemyOf(contact) is { } enemy && !_enemies.Contains(enemy))
        {
            _enemies.Add(enemy);
            OnEnemyEntered(enemy);
        }
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (IsSquad(contact))
        {
            _squadContacts--;
            if (_squadContacts == 0) OnSquadLeft();
        }
        else if (EnemyOf(contact) is { } enemy)
        {
            _enemies.Remove(enemy);
            OnEnemyLeft(enemy);
        }
    }

    /// <param name="squadPercent">Of the vehicle's full health.</param>
    /// <param name="enemyPercent">Of each enemy's full health.</param>
    protected void HurtAll(float squadPercent, float enemyPercent)
    {
        if (HasSquad && squadPercent > 0) _squad.TakeDamage(new DamageInfo(0, squadPercent, WMGunType.Neutral));
        if (enemyPercent <= 0) return;
        var enemies = Enemies;
        for (int i = enemies.Count - 1; i >= 0; i--) enemies[i].TakeDamage(new DamageInfo(0, enemyPercent, WMGunType.Neutral));
    }

    static bool IsSquad(in Contact contact) => contact.Other.Object.Tag == "Player";

    static BaseEnemy? EnemyOf(in Contact contact) => contact.Other.Object.Layer == Layers.Enemy ? contact.Other.Object.GetAbove<BaseEnemy>() : null;
}
