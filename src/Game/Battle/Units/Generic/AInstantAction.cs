/*
 * Holds the base of actions that finish within the call that starts them, and small actions built
 * on it. Execute is sealed and goes through the base start, Do and End, so a subclass puts its
 * work into Do and needs no step or timer. TargetableAction also overrides Dispose, because its
 * effect is undone when the script leaves it.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Does one thing, and is over.</summary>
public abstract class AInstantAction : ANormalAction
{
    public sealed override void Execute()
    {
        base.Execute();
        Do();
        // Comes last, so what Do sets or fires is in place before the action is over.
        End();
    }

    protected abstract void Do();
}

public sealed class ActiveCollider : AInstantAction
{
    [Setting] Collider collider2D;
    [Setting] bool active = true;

    protected override void Do() => collider2D.Enabled = active;
}

/// <summary>Lets guns aim at the unit, or no longer until its script goes on elsewhere: the action that would allow it again never comes then.</summary>
public sealed class TargetableAction : AInstantAction
{
    [Setting] bool _isTargetable;
    [Setting] BaseEnemy _enemy;

    /// <summary>
    /// True while the last thing this action announced is that the unit cannot be aimed at.
    /// </summary>
    bool _hasHidden;

    public override void Dispose()
    {
        base.Dispose();
        // Gives back only what this action took: if Do fired false, this fires true once; if Do
        // fired true, nothing is fired here.
        if (_hasHidden) Set(true);
        _hasHidden = false;
    }

    protected override void Do()
    {
        Set(_isTargetable);
        _hasHidden = !_isTargetable;
    }

    void Set(bool isTargetable) => _signal.Fire(new EnemyUntargetableSignal { baseEnemy = _enemy, targetable = isTargetable });
}

public sealed class PlaySFXPlayerAction : AInstantAction
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";

    protected override void Do() => AudioManager.Play2DSfx(_sound);
}

public sealed class StopSFXManuallyAction : AInstantAction
{
    [Setting(Names = "Sound", Required = true)] string _sfxPlayerNameToStop = "";

    protected override void Do() => AudioManager.StopSpecificSfx(_sfxPlayerNameToStop);
}

public sealed class SpawnEffectAction : AInstantAction
{
    [Setting(PlaysOnce = true)] SceneObject _effect;
    [Setting("Its own object without one.")] Transform? _parentTransform;
    [Setting("Seen from there.")] Vector3 _localPos;
    [Setting("Size of the effect.")] float scaleFactor = 1;

    protected override void Do()
    {
        var parent = _parentTransform ?? Transform;
        // The place is set after the spawn and relative to the parent, so the default position
        // passed in does not count.
        PoolServices.SpawnEffect(_effect, default, GameServices.RotIdentity, parent, scaleFactor).LocalPosition = _localPos;
    }
}

public sealed class ToggleParticleAction : AInstantAction
{
    [Setting] EnemyParticleToggle _enemyParticleToggleScript;
    [Setting] bool _toggleValue = true;

    protected override void Do() => _enemyParticleToggleScript.Toggle(_toggleValue);
}
