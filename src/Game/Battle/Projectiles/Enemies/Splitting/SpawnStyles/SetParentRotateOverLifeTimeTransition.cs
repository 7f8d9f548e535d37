namespace Drellix.Game.Battle.Projectiles;

/// <summary>The children ride in a formation that turns, for a share of its bullet's time.</summary>
public sealed class SetParentRotateOverLifeTimeTransition : APreShotTransition
{
    [Setting("The bullet whose time counts.")] VlyBullet _refBullet;
    [Setting("The share of that time, 0 to 1.")] float _lifetimeSplit = 0.5f;
    [Setting("What turns with the children.")] Transform _parent;
    [Setting("The place and the heading of each of them.")] Transform[] _posToFollow = [];
    [Setting("Degrees in a physics step.")] float _rotateSpeedPerFrame = 3;

    public override void ShowTransition(IReadOnlyList<VlyBullet> bullets, Action callback) => StartRoutine(Ride(Hold(bullets), callback));

    IEnumerator<Wait> Ride(Held<VlyBullet>[] bullets, Action callback)
    {
        _parent.LocalRotation = Quaternion.Identity;
        for (int i = 0; i < bullets.Length && i < _posToFollow.Length; i++)
        {
            var bullet = bullets[i].Value!.Transform;
            bullet.SetParent(_parent);
            bullet.PlaceLocal(_posToFollow[i].LocalPosition, _posToFollow[i].LocalRotation);
        }
        for (int step = 0; step < GameTime.StepsIn(_refBullet.AutoReleaseTime * _lifetimeSplit); step++)
        {
            yield return Wait.Step;
            _parent.LocalRotation *= Heading.OfShot(-_rotateSpeedPerFrame);
        }
        LetGo(bullets);
        callback();
    }
}
