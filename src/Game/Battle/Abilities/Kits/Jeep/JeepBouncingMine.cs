/*
 * Starts hopping once enabled, in one random direction. Bounce sets up a single hop, and each
 * landing calls it again through OnEndMoving, until the height comes to 0 and ExplodePassive ends
 * the object.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Hops away in lower and lower hops, then bursts.</summary>
public sealed class JeepBouncingMine : BezierMovingObject
{
    [Setting("World units of the first hop.")] float _startHeight = 2;
    [Setting("World units of each hop along the ground.")] float _lengthPerStep = 1.2f;
    [Setting("Hops.")] int _totalStep = 3;
    [Setting("Seconds of a hop.")] float _flyTime = 0.35f;
    [Setting] ExplodePassive _explodePassive;

    Vector3 _direction;
    float _currentHeight;
    int _step;

    protected override void OnEnabled()
    {
        // All of the state is set before the first Bounce reads it, and anew each time the pooled
        // mine is enabled.
        _step = _totalStep;
        _currentHeight = _startHeight;
        _direction = World.Random.OnCircle().At(0);
        Bounce();
    }

    protected override void OnEndMoving() => Bounce();

    void Bounce()
    {
        // With a height of 2 and 3 hops, the heights are 2, about 1.33 and about 0.44; then the
        // step is 0, which makes the height 0 and brings the blast. The cast keeps the division
        // from being cut to whole numbers.
        _currentHeight *= (float)_step / _totalStep;
        if (_currentHeight <= 0)
        {
            _explodePassive.Explode();
            return;
        }
        _step--;
        var start = Transform.Position.WithZ(0);
        var end = start + _direction * _lengthPerStep;
        // Minus Z is up. The control point stands over the middle of the hop, so rise and fall are
        // alike.
        StartMoving(start, (start + end) / 2 - Vector3.UnitZ * _currentHeight, end, _flyTime);
    }
}
