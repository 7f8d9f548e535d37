/*
 * As it is enabled and in each step, it casts a flat ray from the stretched part along its own
 * axis and sets the part's scale on that axis to the distance of the hit. Without a hit, and once
 * disabled, the part gets its default length.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Stretches what is seen of a beam, one world unit long, up to whatever holds it.</summary>
public sealed class LaserScaler : Component
{
    [Setting("Layers that hold it, as a mask.")] int _colliderLayer = 1 << Layers.Obstacle;
    [Setting("The own axis of what is stretched.")] RotationAxis _forwardAxis = RotationAxis.Z;
    [Setting("What is stretched.", Required = true)] Transform _scaleTrans;
    [Setting("World units that it looks ahead.")] float _raycastLenght = 100;
    [Setting("Its length where nothing holds it.")] float _defaultScaleValue = 100;
    [Setting("Colliders that don't hold the beam.")] Collider[] _selfColliders = [];

    protected override void OnEnabled() => Fit();

    protected override void OnStep() => Fit();

    protected override void OnDisabled() => Stretch(_defaultScaleValue);

    void Fit()
    {
        var ahead = Vector3.Transform(_forwardAxis.Direction(), _scaleTrans.Rotation);
        var (from, way) = (_scaleTrans.Position.Flat(), ahead.Flat().Normal());
        // A hit on one of the own colliders counts as none, which gives the default length.
        bool isHeld = World.Physics.Ray(from, way, _raycastLenght, _colliderLayer, out var hit) && !_selfColliders.Contains(hit.Collider);
        Stretch(isHeld ? Vector2.Distance(from, hit.Point) : _defaultScaleValue);
    }

    /// <summary>
    /// The other two axes keep a scale of 1: with a direction of (0, 0, 1) and a length of 5 it is
    /// (1, 1, 1) + (0, 0, 4) = (1, 1, 5).
    /// </summary>
    void Stretch(float length) => _scaleTrans.LocalScale = Vector3.One + _forwardAxis.Direction() * (length - 1);
}
