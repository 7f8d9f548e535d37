namespace Drellix.Game.Battle.Abilities;

// What abilities tell that have no one sender.

public sealed class PlayerImmortalSignal
{
    public bool immortal;
}

/// <summary>Something else stands for the player from now on, such as a decoy.</summary>
public sealed class PlayerTransChangeSignal;

public sealed class PlayerSkillActiveSignal
{
    public int slot;
    public bool active;
}

public sealed class PlayerCooldownAbilitySignal
{
    public float timeDecrease;
}

public sealed class UpdateShieldSignal
{
    public int shieldCount;
}

/// <summary>The squad may kill weak enemies at once.</summary>
public sealed class PlayerExecuteSignal
{
    public bool execute;
}

public sealed class PlayerCloneDroneSignal
{
    public bool clone;
}
