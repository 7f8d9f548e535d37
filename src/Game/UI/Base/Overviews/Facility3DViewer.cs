namespace Drellix.Game.UI.Base;

/// <summary>Shows a building on a piece of the valley. It swings to and fro by itself, and turns with a finger.</summary>
public sealed class Facility3DViewer : Component, IPointerDrag
{
    [Setting("Its looks, by the number that the table gives each rank.")] SceneObject[] _levelModels = [];
    [Setting("The building site.")] SceneObject _expandingModel;
    [Setting("Degrees of the stage between which it swings.")] Vector2 _rotateRange = new(115, 185);
    [Setting("Degrees a second.")] float _autoRotateSpeed = 45;
    [Setting("Seconds of rest after a finger has turned it.")] float _waitTime = 4;
    [Setting("Degrees for a canvas unit of a drag.")] float _threshHold = 0.05f;

    SceneObject? _template;
    float _waiting;

    Stage Stage => field ??= Get<Stage>()!;

    public void EnableView(int rankModel, bool isExpanding)
    {
        var template = isExpanding ? _expandingModel : _levelModels[Math.Min(rankModel, _levelModels.Length - 1)];
        if (template == _template) return;
        _template = template;
        Stage.Model = World.Content.Make(template, Stage.Transform);
    }

    public void RotateView(float deltaAngle)
    {
        _waiting = _waitTime;
        Rotate(deltaAngle);
    }

    public void OnDrag(PointerEvent pointer) => RotateView(-pointer.Delta.X * _threshHold);

    /// <summary>Most buildings look like this, so it is there when their screen opens.</summary>
    protected override void OnCreated() => EnableView(0, isExpanding: false);

    protected override void OnFrame()
    {
        if (_waiting > 0) _waiting -= World.Time.RealDelta;
        else Rotate(_autoRotateSpeed * World.Time.RealDelta);
    }

    protected override void OnDisabled() => _waiting = 0;

    /// <summary>At an end it turns back.</summary>
    void Rotate(float angle)
    {
        float to = Stage.Turn + angle;
        if (to < _rotateRange.X || to > _rotateRange.Y) _autoRotateSpeed = -_autoRotateSpeed;
        else Stage.Turn = to;
    }
}
