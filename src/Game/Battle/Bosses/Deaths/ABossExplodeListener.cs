/*
 * Plays the death of a boss once. A signal leads to Explode, which starts Show: enemy shots end,
 * Collapse runs, the charge plays, the wreck replaces the model and Burst takes over. Derived
 * classes shape this through Listen, ChargeTime, Collapse and Burst. The two classes below it
 * differ in Burst: one effect, or a timed row of them.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>The end of a boss as a show: light runs into it, then its wreck takes its place under the first burst.</summary>
public abstract class ABossExplodeListener : Component
{
    /// <summary>Seconds.</summary>
    const float ShakeTime = 1;

    /// <summary>Of the picture.</summary>
    const float ChargeShake = 0.3f, BurstShake = 2;

    [Setting("Runs into the boss.")] SceneObject? _chargeEffect;
    [Setting("The boss as it fought.")] Transform _bossModel;
    [Setting("Its wreck, which is hidden until then.")] Transform _bossDeathModel;
    [Setting("With the charge.")] Calls _chargeStartEvent = new();
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// Set by the first call of Explode and not cleared again, so later death signals start no
    /// second show.
    /// </summary>
    bool _explode;

    protected override void OnCreated() => Listen(_signalBus);

    protected virtual void Listen(SignalBus signals) => signals.Subscribe<BossDieSignal>(Explode);

    /// <summary>Seconds from the charge to the first burst.</summary>
    protected virtual float ChargeTime => 0.9f;

    /// <summary>Before the charge.</summary>
    protected virtual IEnumerator<Wait> Collapse()
    {
        yield break;
    }

    /// <summary>From the first burst on.</summary>
    protected abstract IEnumerator<Wait> Burst();

    protected void Explode()
    {
        if (_explode) return;
        _explode = true;
        StartRoutine(Show());
    }

    IEnumerator<Wait> Show()
    {
        BulletServices.EndEnemyShots();
        // Stepping through Collapse by hand passes its waits on, so the charge begins after its
        // last one.
        for (var collapse = Collapse(); collapse.MoveNext();) yield return collapse.Current;
        _chargeEffect?.Show();
        _chargeStartEvent.Run();
        World.Shakes.Explosion(ChargeShake, ShakeTime);
        yield return Wait.Seconds(ChargeTime);
        // The wreck is placed while the old model still shows where the boss stands, and before it
        // is shown itself, so that it does not appear elsewhere first.
        _bossDeathModel.Place(_bossModel.Position, _bossModel.Rotation);
        _bossDeathModel.Object.Show();
        _bossModel.Object.Hide();
        World.Shakes.Explosion(BurstShake, ShakeTime);
        yield return Wait.For(StartRoutine(Burst()));
    }
}

/// <summary>Ends in one burst.</summary>
public sealed class BossExplodeListener : ABossExplodeListener
{
    [Setting] SceneObject? _explodeEffect;
    [Setting("With the burst.")] Calls _bossDieEvent = new();

    protected override IEnumerator<Wait> Burst()
    {
        _explodeEffect?.Show();
        _bossDieEvent.Run();
        yield break;
    }
}

/// <summary>Ends in one burst after the other.</summary>
public class BossSequenceExplodeListener : ABossExplodeListener
{
    [Setting] SceneObject[] _explodeEffects = [];
    [Setting("Seconds after each of them. The last one counts for all that follow.")] float[] _delayTimes = [];
    [Setting("With each burst.")] Calls _eventPerExplode = new();

    protected override IEnumerator<Wait> Burst()
    {
        for (int i = 0; i < _explodeEffects.Length; i++)
        {
            _explodeEffects[i].Show();
            _eventPerExplode.Run();
            // With delays 0.5 and 0.2, four bursts are followed by 0.5, 0.2, 0.2 and 0.2 seconds.
            // The last burst has its wait too, which holds up whatever a derived class does next.
            // Without delays all burst at once.
            if (_delayTimes.Length > 0) yield return Wait.Seconds(_delayTimes[Math.Min(i, _delayTimes.Length - 1)]);
        }
    }
}
