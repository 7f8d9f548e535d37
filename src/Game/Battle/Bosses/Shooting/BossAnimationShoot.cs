namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns to the squad and fires when its animation says so. It ends with the last shot of its last volley.</summary>
public sealed class BossAnimationShoot : AAimedBossShooting
{
    [Setting("As each shot begins.")] Calls onTriggerShotEvent = new();

    /// <summary>For an animation that ends a volley by itself.</summary>
    public void CheckShotTurn() => Count();

    protected override bool MayBegin()
    {
        if (!base.MayBegin()) return false;
        onTriggerShotEvent.Run();
        return true;
    }
}
