namespace Drellix.Game.Battle.Units;

/// <summary>Lets a unit or a thing of the map be heard when it is hit and when it is destroyed.</summary>
public sealed class EnemySound : Component
{
    [Setting(Names = "Sound")] string _deathSound = "";
    [Setting("Hits are silent without one.", Names = "Sound")] string _hitSound = "";

    protected override void OnCreated()
    {
        if (_hitSound.Length > 0) ListenWhileOn<EnemyHitSignal>(OnHit);
        if (_deathSound.Length > 0) ListenWhileOn<EnemyHealthChangeSignal>(OnHealthChange);
    }

    void OnHit() => AudioManager.Play2DSfx(_hitSound);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0) AudioManager.Play2DSfx(_deathSound);
    }
}
