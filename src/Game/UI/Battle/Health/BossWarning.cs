/*
 * Shows a sign with the boss's name and plays a sound shortly after the level enters FacingBoss.
 * Any other state hides the sign at once, and Show checks the state again after the delay.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Announces the boss while the squad is led into its area.</summary>
public sealed class BossWarning : Component
{
    /// <summary>Seconds after the gate.</summary>
    const float Delay = 0.5f;

    [Setting] SceneObject _warningObject;
    [Setting] Label _bossName;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated()
    {
        _warningObject.Hide();
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss) Later(Wait.Seconds(Delay), Show);
        else _warningObject.Hide();
    }

    void Show()
    {
        // The level may have moved on during the delay, and the sign would then appear too late.
        if (LevelManager.Instance.State != LevelState.FacingBoss) return;
        // The name stays empty if no living boss is found.
        _bossName.Text = LevelManager.Instance.AliveEnemies.Find(static enemy => enemy.IsBoss)?.GetEnemyRecord().Name ?? "";
        AudioManager.Play2DSfx("boss_warning");
        _warningObject.Show();
    }
}
