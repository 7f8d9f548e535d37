namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bolt between two places. It lies as they were when it was switched on, and slows a squad that stands in it.</summary>
public sealed class PresetLightning : Component
{
    const int SLOW_DOT_BUFF_ID = 18;

    /// <summary>World units above the ground at which it strikes.</summary>
    const float Height = 1;

    [Setting("What is seen of it, one world unit long.")] Transform _laserVFX;
    [Setting("An end.")] Transform _point1, _point2;
    [Setting("Where it is blocked.")] SceneObject? _impactVFX;
    [Setting("Seconds from one slow to the next.")] float _fireRaycastInterval = 0.1f;
    [Setting("Layers that block it, as a mask.")] int _raycastLayer = 1 << Layers.Player;
    [Inject] readonly DrellixPlayer _player;

    Vector3 _way;
    float _timeElapsed;

    protected override void OnEnabled()
    {
        _way = _point2.Position - _point1.Position;
        Beams.Span(_laserVFX, _laserVFX, _point1.Position, _point2.Position);
        _laserVFX.Object.Show();
    }

    protected override void OnDisabled()
    {
        _laserVFX.Object.Hide();
        _impactVFX?.Hide();
    }

    protected override void OnStep()
    {
        _timeElapsed += GameTime.StepLength;
        var way = -_way.Flat();
        if (!World.Physics.Ray(_point2.Position.Flat(), way.Normal(), way.Length(), _raycastLayer, out var hit))
        {
            _impactVFX?.Hide();
            return;
        }
        _impactVFX?.Show();
        _impactVFX?.Transform.Position = hit.Point.At(-Height);
        if (_timeElapsed < _fireRaycastInterval) return;
        _timeElapsed = 0;
        _player.AddBuff(SLOW_DOT_BUFF_ID, null, _player);
    }
}
