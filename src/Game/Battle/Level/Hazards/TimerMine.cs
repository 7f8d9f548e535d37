/*
 * Runs one countdown each time the mine is enabled: Tick brings it to height 0, lets it sink while
 * the time runs, then deals the damage and hands the object to Mine.GoUp. Danger reports the blast
 * area all along, with the radius that the damage uses. With the default times it goes off 3.5
 * seconds after it was enabled.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Falls from the sky, sinks into the ground and blows up by itself, with all that stands around it.</summary>
public sealed class TimerMine : Component, IDanger
{
    [Setting("Row in the table of static enemies.")] int _id = 10;
    [Setting("Seconds that it lies there.")] float _delayExplode = 3;
    [Setting("Seconds of its fall.")] float _dropTime = 0.5f;
    [Setting("World units.")] float _rangeExplode = 3;
    [Setting("How deep it sinks, in world units.")] float _depth = 0.3f;
    [Setting("The explosion.")] SceneObject _explodeEffect;
    [Setting("Size of the explosion.")] float _scaleFactor = 1.6f;
    [Inject] readonly StaticEnemyBlueprint _blueprint;

    public DangerArea? Danger => DangerArea.At(Transform.Position.Flat(), _rangeExplode);

    protected override void OnEnabled() => StartRoutine(Tick());

    IEnumerator<Wait> Tick()
    {
        // Without a fall time the mine sinks from the height at which it was placed.
        if (_dropTime > 0)
        {
            Transform.MoveTo(Axis.Z, 0, _dropTime).WithEase(Ease.Linear);
            yield return Wait.Seconds(_dropTime);
        }
        Transform.MoveTo(Axis.Z, _depth, _delayExplode).WithEase(Ease.Linear);
        yield return Wait.Seconds(_delayExplode);
        BulletServices.DealExplodeDamage(Transform.Position, _rangeExplode, _blueprint.GetContactDamage(_id));
        Mine.GoUp(Object, _explodeEffect, _scaleFactor);
    }
}
