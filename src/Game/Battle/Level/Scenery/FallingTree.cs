/*
 * Plays the fall as a tween sequence: the tree turns over, Land runs at the moment it is down, and
 * then it sways. The standing foot is hidden as the fall begins and the lying trunk is shown only
 * in Land, so neither is there while the tree is falling.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>A tree beside the road. It falls across it when the squad comes to its mark.</summary>
public sealed class FallingTree : OneTimeColliderTrigger
{
    [Setting("Blocks the way once it lies.")] SceneObject _afterCol;
    [Setting("Its foot while it stands.")] SceneObject _beforeCol;
    [Setting("Upright at rest; it stands on its foot.")] Transform _visualTree;
    [Setting("At its foot.")] SceneObject? _dustRootFX;
    [Setting("Where it hits the ground.")] SceneObject? _dustFX;
    [Setting(Names = "Sound")] string _sound = "tree_fall";
    [Setting] float _volume = 1;
    [Setting("Seconds of its fall.")] float _duration = 1;
    [Setting("Degrees.")] float _fallAngle = 84;
    [Setting("Seconds that it sways on the ground.")] float _vibrateDuration = 0.3f;
    [Setting("Degrees.")] float _vibrateAngle = 5;

    public override void OnTrigger()
    {
        AudioManager.Play2DSfx(_sound, volume: _volume);
        _dustRootFX?.Show();
        _beforeCol.Hide();
        // The steps run one after another: with the defaults, Land comes after 1 second and the
        // sway ends at 1.3.
        World.Tweens.Sequence(this)
            .Append(_visualTree.TurnTo(new Vector3(0, 0, -_fallAngle), _duration).WithEase(Ease.InExpo))
            .Call(Land)
            .Append(_visualTree.PunchTurn(new Vector3(0, 0, _vibrateAngle), _vibrateDuration, vibrato: 6));
    }

    protected override void OnCreated() => _afterCol.Hide();

    void Land()
    {
        _afterCol.Show();
        _dustFX?.Show();
        World.Shakes.Short3D(0.12f, 12, 3);
        // Comes after Show, so that the paths are updated with the trunk in place, and only within
        // its bounds. _afterCol must itself carry a Collider, or this throws.
        World.Paths.Update(_afterCol.Get<Collider>()!.Bounds);
    }
}
