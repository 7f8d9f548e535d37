/*
 * Turns a launcher towards the squad a little in each step through Launcher.Aim. It ignores the
 * answer, so reaching the aim does not end the action; only the stop condition does.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Keeps a launcher on the squad until the stop condition holds.</summary>
public sealed class AimingRocketLaunchersAction : AConditionalAction
{
    [Setting("Turns to the squad.", Required = true)] Transform _rotateRig;
    [Setting("Lifts the tubes.", Required = true)] Transform _verticleRotateRig;
    [Setting("Degrees a second.")] float _rotateSpeed = 135;
    [Setting("World units: how high its missiles aim.")] float _height = 5;
    [Inject] readonly PlayerTransform _playerTransform;

    public override bool IsEndless => !HasStop;

    protected override void Step()
    {
        Launcher.Aim(_rotateRig, _verticleRotateRig, _playerTransform.GetPosition, _height, _rotateSpeed);
        // Checked after aiming, so the launcher still turns in the step that ends it.
        if (IsStopped) End();
    }
}
