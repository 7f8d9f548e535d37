/*
 * Repeats one cycle on a single clock, _counter: rest, follow, stand still, fire. Step adds a
 * physics step to the clock and picks the phase from how far it is past restTime and chargingTime.
 * Follow moves gunTarget, Blink leaves it where it is, and Fire shoots at it, since Init has made
 * it the gun's target; that keeps line and shot together. OnStopped sets the clock back to 0,
 * hides the line and stops the gun.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// Lays a line on its target. After a while the line stands still and blinks; then a shot flies along it. Whoever leaves the line in
/// time is safe, and so is whoever stands behind a wall.
/// </summary>
public sealed class EnemyChargingLockOnShot : ANormalAction, IChecked
{
    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 250;

    /// <summary>World units above the ground at which it aims.</summary>
    const float Height = 0.7f;

    /// <summary>
    /// Alpha of the line while it follows; Blink raises it from here towards 1.
    /// </summary>
    const float Calm = 0.5f;

    [Setting("Turns to the target.")] Transform rotateBody;
    [Setting("The muzzle.")] Transform barrel;
    [Setting] AEnemyAnimator animator;
    [Setting("The emitter.")] VlyThreeDirLinearShoot gun;
    [Setting("Template of the bullets.")] SceneObject bullet;
    [Setting("The line.")] Stroke twoPointLinerender;
    [Setting("While it blinks, in turn with white.")] Colour _red = Colour.White;
    [Setting("Blinks in a physics step.")] float _pingPongSpeed = 0.05f;
    [Setting("Is put where the shot will go.")] Transform gunTarget;
    [Setting("Seconds after a shot without a line.")] float restTime = 1;
    [Setting("Seconds for which the line follows the target.")] float chargingTime = 2.5f;
    [Setting("Seconds for which it then stands still.")] float lockOnTime = 0.75f;
    [Setting] BaseEnemy _baseEnemy;
    [Inject] readonly IEnemyTarget _enemyTarget;

    Colour _lineColor;
    float _counter;

    public IEnumerable<string> Check()
    {
        if (lockOnTime < 0.4f) yield return $"lockOnTime is {lockOnTime}; nobody can leave the line in less than 0.4 seconds.";
        if (gun.FindMiss(rotateBody, barrel) is { } miss) yield return miss;
    }

    public override void Init(long id, SignalBus signalBus)
    {
        gun.Barrel = barrel;
        gun.TargetTransform = gunTarget;
        gun.BulletPrefab = bullet;
        // Read before Draw first recolours the line, so that Follow can return to it after each
        // blinking.
        _lineColor = twoPointLinerender.Colour;
        base.Init(id, signalBus);
        OnStopped();
    }

    protected override void Step()
    {
        // Range counts only between two cycles, when the clock is exactly 0. A cycle once begun
        // goes on to its shot, even if the target walks away.
        if (_counter == 0 && IsOutOfRange)
        {
            End();
            return;
        }
        _counter += GameTime.StepLength;
        // Negative until the line locks. With the default times the line appears after 1 second,
        // locks at 3.5 and the shot comes at 4.25.
        float locked = _counter - restTime - chargingTime;
        if (locked < 0) Follow();
        else if (locked < lockOnTime) Blink(locked);
        else Fire();
    }

    EnemyRecord Record => _baseEnemy.GetEnemyRecord();

    bool IsOutOfRange =>
        Vector2.Distance(Transform.Position.Flat(), _enemyTarget.GetCurrentTargetPosition().Flat()) >= Record.AttackRange + GameServices.HalfPlayerSize;

    void Follow()
    {
        var place = _enemyTarget.GetCurrentTargetPosition();
        Heading.TurnTo(rotateBody, place, TurnSpeed);
        // The body already turns during the rest, but the line and gunTarget wait for its end.
        if (_counter < restTime) return;
        // Up is negative Z, so the subtraction raises the point.
        gunTarget.Position = place - Vector3.UnitZ * Height;
        animator.SetAiming(true);
        Draw(_lineColor, Calm, Vector3.Distance(barrel.Position, gunTarget.Position));
    }

    void Blink(float locked)
    {
        // Counts physics steps since the lock: at 0.05 a step, 20 steps are white, the next 20
        // have the colour of _red.
        bool isWhite = locked / GameTime.StepLength * _pingPongSpeed % 2 < 1;
        // As far as the shot flies.
        Draw(isWhite ? Colour.White : _red, Calm + (1 - Calm) * locked / lockOnTime, Record.ShotSpeed * Record.LifeTime);
    }

    void Fire()
    {
        animator.TriggerShoot();
        gun.Shot();
        // Lets the next Step test the range before another cycle begins.
        _counter = 0;
        Hide();
    }

    /// <param name="reach">World units from the muzzle; a wall ends it before.</param>
    void Draw(Colour colour, float alpha, float reach)
    {
        var from = barrel.Position;
        var way = (gunTarget.Position - from).Normal();
        if (World.Physics.Ray(from.Flat(), way.Flat(), reach, 1 << Layers.Obstacle, out var wall)) reach = wall.Distance;
        twoPointLinerender.Set(from, from + way * reach);
        twoPointLinerender.Colour = colour.WithAlpha(alpha);
        twoPointLinerender.Enabled = true;
    }

    void Hide()
    {
        twoPointLinerender.Enabled = false;
        animator.SetAiming(false);
    }

    protected override void OnStopped()
    {
        _counter = 0;
        Hide();
        gun.StopShot();
    }
}
