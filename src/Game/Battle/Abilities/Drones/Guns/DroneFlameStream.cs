/*
 * Keeps a list of the colliders inside the flame and hurts them all on one common timer.
 * StartStream and StopStream switch the particles and the trigger together, contacts fill and
 * empty _touched, and OnStep calls Burn for each entry when a period is over. Contacts that begin
 * while the stream is off are ignored.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Hurts whoever stands in the flame, again and again.</summary>
[Partner]
public sealed class DroneFlameStream : Component
{
    [Setting("What is seen of it.")] Particles _stream;
    [Setting("The flame's trigger, with a relay to this object.")] SceneObject _collide;
    [Setting("Seconds between two hits.")] float _damagePeriod = 0.2f;
    [Setting("World units a second, by which it reaches its target.")] float _speed = 15;
    [Inject] readonly SquadStats _squadStats;

    readonly List<Collider> _touched = [];
    float _timer;

    public bool IsShooting { get; private set; }

    public void StartStream()
    {
        if (IsShooting) return;
        IsShooting = true;
        _stream.Play();
        _collide.Show();
    }

    public void StopStream()
    {
        if (!IsShooting) return;
        IsShooting = false;
        _stream.Stop();
        _collide.Hide();
        // The next stream starts with an empty list, so nobody burns on from the last one.
        _touched.Clear();
    }

    /// <summary>It ends where it burns.</summary>
    public void Reach(float distance) => _stream.Life = distance / _speed;

    protected override void OnDisabled() => StopStream();

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!IsShooting || contact.Other.TryGetComponent<ICombat>() is null || _touched.Contains(contact.Other)) return;
        // Only the first to enter an empty flame sets the timer; later ones join the running
        // rhythm.
        if (_touched.Count == 0) _timer = _damagePeriod;
        _touched.Add(contact.Other);
    }

    protected override void OnTriggerExit(Contact contact) => _touched.Remove(contact.Other);

    protected override void OnStep()
    {
        if (_touched.Count == 0) return;
        _timer -= GameTime.StepLength;
        if (_timer > 0) return;
        // Adding keeps the overshoot: a timer at -0.01 becomes 0.19, so hits do not drift apart
        // over time.
        _timer += _damagePeriod;
        // Damage may shorten the list during the walk, so the index is held against the count at
        // each turn.
        for (int i = _touched.Count - 1; i >= 0 && i < _touched.Count; i--) Burn(_touched[i]);
    }

    /// <summary>
    /// At an attack speed of 5 and a period of 0.2 a hit counts as 5 * 0.2 = 1 shot.
    /// </summary>
    void Burn(Collider collider)
    {
        if (!collider.IsAlive() || _squadStats.CurrentDroneStats is not { } stats) return;
        if (collider.TryGetComponent<ICombat>() is not { } combat || combat.IsDestroyed()) return;
        // Its damage is that of a shot; the drone's rate of fire says how many of them a second has.
        combat.TakeDamage(DamageServices.CreateDamageByPlayerShot(stats.attackSpeed.Value * _damagePeriod, stats, collider.Transform.Position));
    }
}
