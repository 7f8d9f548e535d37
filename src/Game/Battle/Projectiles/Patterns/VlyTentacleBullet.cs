namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// Arms of a bullet, which turn round it. They are copies of its centre; one with a collider needs a <see cref="ContactRelay"/>, so that
/// the bullet hears what its arms touch.
/// </summary>
public sealed class VlyTentacleBullet : Component, IChecked
{
    [Setting("Stands in the middle.")] SceneObject _centerBullet;
    [Setting("Arms.")] int _numOfTentacles = 3;
    [Setting("Copies in each arm.")] int _numOfBulletsForOneTentacle = 3;
    [Setting("World units.")] float _distanceBetweenBullets = 0.6f;
    [Setting("Off: there are only arms.")] bool _enableCenterBullet = true;
    [Setting("Degrees a second, counter-clockwise.")] float _rotationSpeed = 90;

    Transform _rootTransform;
    float _angle;

    public IEnumerable<string> Check()
    {
        if (_numOfTentacles < 2) yield return $"numOfTentacles is {_numOfTentacles}; there are two at least.";
    }

    public void UpdateRotate(float deltaTime)
    {
        _angle += _rotationSpeed * deltaTime;
        _rootTransform.LocalRotation = Rotations.FromEuler(0, 0, _angle);
    }

    protected override void OnCreated()
    {
        _rootTransform = new SceneObject("Root", Transform).Transform;
        for (int arm = 0; arm < _numOfTentacles; arm++)
        {
            var way = Angles.DirectionFromUp(arm * 360f / _numOfTentacles).At(0);
            for (int i = 1; i <= _numOfBulletsForOneTentacle; i++)
                World.Content.Make(_centerBullet, _rootTransform).Transform.LocalPosition = way * (_distanceBetweenBullets * i);
        }
        _centerBullet.SetActive(_enableCenterBullet);
    }
}
