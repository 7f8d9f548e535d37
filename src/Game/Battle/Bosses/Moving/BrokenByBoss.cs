namespace Drellix.Game.Battle.Bosses;

/// <summary>A low wall that holds shots and wheels, but no boss that rams it.</summary>
public sealed class BrokenByBoss : Component
{
    [Setting("What flies off.", PlaysOnce = true)] SceneObject _effect;
    [Setting(Names = "Sound")] string _sound = "crate_destroyed";

    protected override void OnCollisionEnter(Contact contact)
    {
        if (contact.Other.TryGetComponent<BaseEnemy>() is not { IsBoss: true }) return;
        PoolServices.SpawnEffect(_effect, Transform.Position, GameServices.RotIdentity);
        AudioManager.Play2DSfx(_sound);
        Object.Hide();
    }
}
