namespace Drellix.Game.App.Signals;

// Signals that never leave a scripted actor: its health, hits and script events.

public sealed class LoadEnemyHealthSignal
{
    public float maxHealth;
}

public sealed class EnemyHealthChangeSignal
{
    public float currentHealth;
    public float maxHealth;
}

public sealed class EnemyHitSignal;

public sealed class EnemyHitVisualSignal
{
    public EnemyVisualType enemyVisualType;
}

public sealed class EnemyForceAggroSignal;

public sealed class ActionEndSignal
{
    public ABaseAction action = null!;
}

public sealed class MasterActionEndSignal
{
    public MasterAction masterAction = null!;
}
