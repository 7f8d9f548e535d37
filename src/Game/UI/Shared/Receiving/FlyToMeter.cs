using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>An icon that leaps out of a reward, flies to its counter and gives that a little push.</summary>
public sealed class FlyToMeter : Component
{
    const float PushSize = 0.05f, PushTime = 0.25f;

    [Setting] Image _myIcon;
    [Setting("Seconds of the flight for each canvas unit of its way.")] float _slowness = 0.0007f;
    [Setting("Seconds between the icons of one reward.")] float _delayBetween = 0.05f;
    [Setting("Seconds of the leap.")] float _burstDuration = 0.1f;
    [Setting("Canvas units of the shortest leap.")] float _minBurst = 50;
    [Setting("Canvas units of the longest leap.")] float _maxBurst = 110;

    Vector2 _originPos;
    UIRect? _targetPos;
    TweenRun _sequence;
    int _place;

    UIRect Rect => (UIRect)Transform;

    /// <param name="place">Among the icons of its reward, from 0.</param>
    public void Show(string? icon, int place)
    {
        _myIcon.Icon = icon;
        _place = place;
    }

    /// <param name="newPos">On the canvas.</param>
    public void SetStartPos(Vector3 newPos) => _originPos = new Vector2(newPos.X, newPos.Y);

    public void SetTarget(UIRect target) => _targetPos = target;

    /// <summary>Flies to where the target is now.</summary>
    public void StartTween()
    {
        if (_targetPos is not { } target) return;
        Object.Show();
        var layer = (UIRect)Transform.Parent!;
        Vector2 from = layer.FromCanvas(_originPos), to = layer.FromCanvas(target.Centre);
        var beside = from + World.Random.OnCircle() * World.Random.Range(_minBurst, _maxBurst);
        Rect.AnchoredPosition = from;
        _sequence = World.Tweens.Sequence(this).On(Clock.Real)
            .Append(Rect.SlideTo(beside, _burstDuration).WithEase(Ease.Linear))
            .Interval(_delayBetween * _place)
            .Append(Rect.SlideTo(to, Vector2.Distance(from, to) * _slowness).WithEase(Ease.InExpo))
            .Call(Arrive);
    }

    /// <summary>A screen that closes takes its icons along.</summary>
    protected override void OnDisabled()
    {
        _sequence.Kill();
        Object.Hide();
    }

    void Arrive()
    {
        if (_targetPos is { } target && target.IsAlive())
        {
            target.KillTweens(complete: true);
            target.LocalScale = Vector3.One;
            target.PunchScale(new Vector3(PushSize), PushTime, vibrato: 2).On(Clock.Real);
        }
        Object.Hide();
    }
}
