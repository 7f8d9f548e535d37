namespace Drellix.Game.Battle.Level;

/// <summary>The end of a level without a gate: who drives in has won.</summary>
public class TriggerEndLevel : OneTimeColliderTrigger
{
    public override void OnTrigger() => OnHitPlayer();

    protected virtual void OnHitPlayer()
    {
        if (!LevelManager.Instance.IsOver) LevelManager.Instance.State = LevelState.Victory;
    }
}
