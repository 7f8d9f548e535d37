/*
 * Lets the map change when something with the right tag enters an area. Explosion and crack build
 * on OneTimeColliderTrigger and so answer the first entry, while crane and bridge build on
 * ColliderTrigger and answer each one. In all four OnTrigger just passes on to a public method, so
 * a direct call can start the same change. Explosion and crack hide their hole on creation and
 * keep a second flag, because a direct call goes round the flag of the base class.
 */
namespace Drellix.Game.Battle.Level;

// Ground and bridges that move when the squad drives onto them.

/// <summary>An explosion that hurts nobody, and the hole that it leaves.</summary>
public sealed class TriggeredExplosion : OneTimeColliderTrigger
{
    [Setting("Shown after the explosion.")] SceneObject? _objectHole;
    [Setting("The explosion.", PlaysOnce = true)] SceneObject _explodeFx;
    [Setting("Its size.")] float _scaleFx = 1;
    [Setting(Names = "Sound")] string _soundFx = "general_explode";

    bool _exploded;

    public override void OnTrigger() => StartExplode();

    public void StartExplode()
    {
        if (_exploded) return;
        _exploded = true;
        PoolServices.SpawnEffect(_explodeFx, Transform.Position, GameServices.RotIdentity, _scaleFx);
        // The hole is optional: without one the effect, shake and sound still come.
        _objectHole?.Show();
        World.Shakes.Short3D(0.3f, 20, 4);
        AudioManager.Play2DSfx(_soundFx);
    }

    protected override void OnCreated() => _objectHole?.Hide();
}

/// <summary>Ground that breaks open.</summary>
public sealed class CrackHole : OneTimeColliderTrigger
{
    [Setting("The hole, with what keeps the squad out of it.")] SceneObject _holeCol;
    [Setting] Animator _animator;
    [Setting("State of the animator.")] string _animateName = "Crack";

    bool _cracked;

    public override void OnTrigger() => StartCracking();

    public void StartCracking()
    {
        if (_cracked) return;
        _cracked = true;
        _holeCol.Show();
        _animator.Play(_animateName);
    }

    protected override void OnCreated() => _holeCol.Hide();
}

/// <summary>A crane that swings to one side or the other.</summary>
public sealed class ContainerCrane : ColliderTrigger
{
    static readonly int _open1 = Animator.IdOf("Open1"), _open2 = Animator.IdOf("Open2");

    [Setting] Animator _animator;

    public override void OnTrigger() => Open();

    /// <summary>
    /// A draw of 1 swings it by Open2, any other by Open1.
    /// </summary>
    public void Open() => _animator.SetTrigger(World.Random.Range(0, 2) == 1 ? _open2 : _open1);
}

/// <summary>A bridge that comes down.</summary>
public sealed class DrawBridge : ColliderTrigger
{
    static readonly int _open = Animator.IdOf("Open");

    [Setting] Animator _animator;

    public override void OnTrigger() => OpenBridge();

    public void OpenBridge() => _animator.SetTrigger(_open);
}
