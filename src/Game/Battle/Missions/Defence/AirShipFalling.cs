/*
 * Moves _moveTransform step by step until its Z reaches 0, the ground, then swaps the body for the
 * wreck, spawns the optional crash effect and destroys the object after _stayTime. StartFall sets
 * this going.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Lets an airship that was shot down tilt, fall and burn out.</summary>
public sealed class AirShipFalling : Component
{
    [Setting] Transform _moveTransform;
    [Setting("World units a second on its way down.")] Vector3 _fallDirection = new(0, -1.2f, 0);
    [Setting("World units a second, each second.")] float _gravity = 4;
    [Setting("Degrees a second.")] float _rotationSpeed = 14;
    [Setting("Seen while it flies, and once it is down.")] SceneObject _body, _wreck;
    [Setting("On the ground.", PlaysOnce = true)] SceneObject? _crashEffect;
    [Setting("Seconds for which the wreck stays.")] float _stayTime = 4;

    public void StartFall() => StartRoutine(Fall());

    IEnumerator<Wait> Fall()
    {
        AudioManager.Play2DSfx("airship_fall");
        float lean = World.Random.Range(0, 2) == 0 ? _rotationSpeed : -_rotationSpeed;
        // Above the ground Z is negative. Speed grows from 0, so with gravity 4 and no Z in
        // _fallDirection a drop of 8 units takes about 2 seconds.
        for (float speed = 0; _moveTransform.Position.Z < 0; speed += _gravity * GameTime.StepLength)
        {
            _moveTransform.Position += (_fallDirection + Vector3.UnitZ * speed) * GameTime.StepLength;
            _moveTransform.LocalEuler += new Vector3(0, 0, lean * GameTime.StepLength);
            yield return Wait.Step;
        }
        _body.Hide();
        _wreck.Show();
        // The last step may end below the ground, so the effect is put back to Z 0.
        if (_crashEffect is not null) PoolServices.SpawnEffect(_crashEffect, _moveTransform.Position.WithZ(0), GameServices.RotIdentity, 2);
        yield return Wait.Seconds(_stayTime);
        Object.Destroy();
    }
}
