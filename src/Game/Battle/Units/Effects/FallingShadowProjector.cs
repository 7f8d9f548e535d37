/*
 * Keeps a shadow at ground height under _followTarget. From OnEnabled on, _timeCounter drives the
 * slide from the side and the fade, while a tween, held back by _delayTime, lets it grow once the
 * slide is over.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>The shadow of something that falls: it grows, and slides in from one side until both meet on the ground.</summary>
public sealed class FallingShadowProjector : Component
{
    [Setting("What falls.")] Transform _followTarget;
    [Setting("Fades in.")] Sprite _shadowSprite;
    [Setting("From below the falling thing. The height is the shadow's own.")] Vector3 _offset = new(0, 0, -0.01f);
    [Setting("Its size at first.")] Vector3 _firstScale = Vector3.Zero;
    [Setting("Its size in the end.")] Vector3 _targetScale = Vector3.One;
    [Setting("At most so much larger, by chance.")] Vector3 _randomizeDelta;
    [Setting("Seconds in which it grows.")] float _transitionDuration = 1;
    [Setting("Seconds in which it slides in, before it grows.")] float _delayTime;
    [Setting("World units from which it slides in.")] float _delayMaxDistance = 5;
    [Setting("The side from which it comes.")] Vector3 _delayPositionDir = Vector3.UnitY;

    float _timeCounter;

    protected override void OnEnabled()
    {
        _timeCounter = 0;
        var more = new Vector3(ByChance(_randomizeDelta.X), ByChance(_randomizeDelta.Y), ByChance(_randomizeDelta.Z));
        // A tween left over from an earlier use would otherwise go on changing the scale beside
        // the new one.
        Transform.KillTweens();
        Transform.LocalScale = _firstScale;
        Transform.ScaleTo(_targetScale + more, _transitionDuration).After(_delayTime);
        Follow();
    }

    protected override void OnStep()
    {
        _timeCounter += GameTime.StepLength;
        Follow();
    }

    float ByChance(float most) => World.LooksRandom.Range(0, most);

    void Follow()
    {
        if (!_followTarget.IsAlive()) return;
        // The share of the slide still to come, from 1 down to 0. With a delay of 2 seconds, 0.5
        // seconds leave 0.75, which is 3.75 of 5 units aside. Without a delay it is 0 at once,
        // which spares the division by zero and shows the shadow in place and in full.
        float left = _delayTime > 0 ? MathF.Max(0, 1 - _timeCounter / _delayTime) : 0;
        Transform.Position = _followTarget.Position.WithZ(0) + _offset + _delayPositionDir * (_delayMaxDistance * left);
        _shadowSprite.Colour = Colour.White.WithAlpha(Ease.InQuint.At(1 - left));
    }
}
