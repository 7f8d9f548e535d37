namespace Drellix.Game.Battle.Level;

/// <summary>Ground that knows who is on it, friend and foe. Whoever flies above it does not count.</summary>
public abstract class AHazardGround : Component
{
    /// <summary>World units by which a contact may part before it ends.</summary>
    const float Slack = 0.3f;

    [Inject] readonly PlayerCombat _squad;

    readonly List<BaseEnemy> _enemies = [];
    readonly List<Contact> _squadContacts = [];

    /// <summary>A contact whose end was never told does not count once the squad is somewhere else.</summary>
    public bool HasSquad => _squadContacts.Exists(static contact => IsTouching(contact));

    public bool HasEnemy => Enemies.Count > 0;

    protected PlayerCombat Squad => _squad;

    /// <summary>Only those who live. A collider that is switched off hears of nobody who leaves it.</summary>
    protected List<BaseEnemy> Enemies
    {
        get
        {
            if (Get<Collider>() is { IsOn: false }) _enemies.Clear();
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
        if (contact.Other.IsSquad())
        {
            bool wasThere = HasSquad;
            Forget(contact);
            _squadContacts.Add(contact);
            if (!wasThere) OnSquadEntered();
        }
        else if (EnemyOf(contact) is { } enemy && !_enemies.Contains(enemy))
        {
            _enemies.Add(enemy);
            OnEnemyEntered(enemy);
        }
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsSquad())
        {
            Forget(contact);
            if (_squadContacts.Count == 0) OnSquadLeft();
        }
        else if (EnemyOf(contact) is { } enemy)
        {
            _enemies.Remove(enemy);
            OnEnemyLeft(enemy);
        }
    }

    /// <summary>Ground that is hidden no longer hears who leaves it.</summary>
    protected override void OnDisabled()
    {
        bool hadSquad = _squadContacts.Count > 0;
        _squadContacts.Clear();
        if (hadSquad) OnSquadLeft();
        foreach (var enemy in _enemies) OnEnemyLeft(enemy);
        _enemies.Clear();
    }

    /// <param name="squadPercent">Of the vehicle's full health.</param>
    /// <param name="enemyPercent">Of each enemy's full health.</param>
    protected void HurtAll(float squadPercent, float enemyPercent)
    {
        if (HasSquad && squadPercent > 0) _squad.TakeDamage(new DamageInfo(0, squadPercent, WMGunType.Neutral));
        if (enemyPercent <= 0) return;
        var enemies = Enemies;
        // Whoever falls may take others along, or switch this off.
        for (int i = enemies.Count - 1; i >= 0; i = Math.Min(i, enemies.Count) - 1)
            // One that the level has just put to sleep could not even fall.
            if (enemies[i].IsOn) enemies[i].TakeDamage(new DamageInfo(0, enemyPercent, WMGunType.Neutral));
    }

    void Forget(Contact contact) => _squadContacts.RemoveAll(known => (known.Own == contact.Own && known.Other == contact.Other) || !IsTouching(known));

    static bool IsTouching(in Contact contact)
    {
        if (!contact.Own.IsOn || !contact.Other.IsOn) return false;
        Bounds own = contact.Own.Bounds, other = contact.Other.Bounds;
        var apart = Vector2.Abs(own.Centre.Flat() - other.Centre.Flat()) - (own.Size.Flat() + other.Size.Flat()) / 2;
        return MathF.Max(apart.X, apart.Y) < Slack;
    }

    /// <summary>Also one that leaves because it was hidden.</summary>
    static BaseEnemy? EnemyOf(in Contact contact) =>
        contact.Other.Object.Layer == Layers.Enemy ? contact.Other.Object.GetAbove<BaseEnemy>(withInactive: true) : null;
}
