namespace Drellix.Game.Battle.Squad;

/// <summary>A shot leaves as soon as it is due.</summary>
[Coming]
public sealed class WMShootOnFireRateAnimtor : AGunAnimator
{
    [Setting(Names = "Sound")] string _sfxName = "";

    public override void TriggerShoot()
    {
        if (_sfxName.Length > 0) AudioManager.Play2DSfx(_sfxName);
        TriggeredShoot();
    }

    public override void SetShootClipSpeed(float speed)
    {
    }
}
