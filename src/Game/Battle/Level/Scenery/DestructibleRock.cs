/*
 * Swaps a whole rock for its rubble in one timed routine. OnCreated sets the first look, with the
 * rubble and the waiting effect hidden; OnTrigger starts GiveWay, which runs through shaking,
 * burst and rubble. The two waits add up, so with the defaults the rubble appears 3.3 seconds
 * after the trigger.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A rock that gives way some seconds after the squad has come to it.</summary>
public sealed class DestructibleRock : OneTimeColliderTrigger
{
    [Setting("Shown until it begins to shake.")] SceneObject _indicator;
    [Setting("The whole rock.")] SceneObject _beforeTrans;
    [Setting("What is left of it.")] SceneObject _afterTrans;
    [Setting("As it begins to shake.")] Calls _animation = new();
    [Setting("Runs towards it while it shakes.")] SceneObject? _waitFX;
    [Setting("Where it bursts.", PlaysOnce = true)] SceneObject _explosionFX;
    [Setting(Names = "Sound")] string _sound = "rock_fall";
    [Setting] float _volume = 1;
    [Setting("While it shakes.", Names = "Sound")] string _waitSound = "";
    [Setting("Seconds that it shakes.")] float _waitTime = 3;
    [Setting("Seconds from the burst to the rubble.")] float _delayExplosion = 0.3f;
    [Setting("How hard the picture shakes.")] float _strength = 0.15f;
    [Setting("Swings a second.")] float _freq = 15;
    [Setting] int _numBounce = 2;

    public override void OnTrigger() => StartRoutine(GiveWay());

    protected override void OnCreated()
    {
        _indicator.Show();
        _beforeTrans.Show();
        _afterTrans.Hide();
        _waitFX?.Hide();
    }

    IEnumerator<Wait> GiveWay()
    {
        _indicator.Hide();
        _waitFX?.Show();
        _animation.Run();
        AudioManager.Play2DSfx(_waitSound);
        yield return Wait.Seconds(_waitTime);
        _waitFX?.Hide();
        // Stopped by name, so it has to be the same name that was played above; otherwise the
        // waiting sound would run on into the burst.
        AudioManager.StopSpecificSfx(_waitSound);
        AudioManager.Play2DSfx(_sound, volume: _volume);
        PoolServices.SpawnEffect(_explosionFX, Transform.Position, GameServices.RotIdentity);
        World.Shakes.Short3D(_strength, _freq, _numBounce);
        // The whole rock stays in view for this first part of the burst, and only then do the two
        // looks change places.
        yield return Wait.Seconds(_delayExplosion);
        _beforeTrans.Hide();
        _afterTrans.Show();
    }
}
