namespace Drellix.Game.Battle.Projectiles;

/// <summary>Its bullets belong to it: when its object is switched off, those of its last show end, even in flight.</summary>
public abstract class AHeldTransition : APreShotTransition
{
    Held<VlyBullet>[] _bullets = [];

    public override void ShowTransition(IReadOnlyList<VlyBullet> bullets, Action callback)
    {
        _bullets = Hold(bullets);
        StartRoutine(Run(_bullets, callback));
    }

    /// <summary>Moves them step by step, and calls back when they may fly.</summary>
    protected abstract IEnumerator<Wait> Run(Held<VlyBullet>[] bullets, Action callback);

    protected override void OnDisabled()
    {
        foreach (var bullet in _bullets)
            if (bullet.Value is { IsActive: true } flying) PoolServices.DeSpawnBullet(flying);
        _bullets = [];
    }
}

/// <summary>The children leave the middle in a ring, and ride on with it.</summary>
public sealed class CirclePreshotTransition : AHeldTransition
{
    [Setting("The middle about which the children circle.")] Transform _rotator;
    [Setting("Seconds.")] float _transitionTime = 1.5f;
    [Setting("World units that they go.")] float _moveOutDistance = 1;

    protected override IEnumerator<Wait> Run(Held<VlyBullet>[] bullets, Action callback)
    {
        long steps = GameTime.StepsIn(_transitionTime);
        float pace = _moveOutDistance / steps;
        for (int i = 0; i < bullets.Length; i++)
        {
            if (bullets[i].Value is not { } bullet) continue;
            bullet.Transform.SetParent(_rotator);
            bullet.Transform.Position = _rotator.Position + Angles.DirectionFromUp(360f / bullets.Length * i).At(0) * pace;
        }
        for (int step = 1; step < steps; step++)
        {
            yield return Wait.Step;
            foreach (var held in bullets)
                if (held.Value is { IsActive: true } bullet) bullet.Transform.Position += (bullet.Transform.Position - _rotator.Position).Normal() * pace;
        }
        callback();
    }
}

/// <summary>The children stand in a ring that turns, and leave it together.</summary>
public sealed class SwivelPreShotTransition : AHeldTransition
{
    [Setting("What turns with the children.")] Transform _rotator;
    [Setting("Degrees a second.")] float _rotateSpeed = 135;
    [Setting("Seconds.")] float _transitionTime = 1.5f;
    [Setting("World units from the middle.")] float _moveOutDistance = 1;

    protected override IEnumerator<Wait> Run(Held<VlyBullet>[] bullets, Action callback)
    {
        _rotator.LocalRotation = Quaternion.Identity;
        for (int i = 0; i < bullets.Length; i++)
        {
            if (bullets[i].Value is not { } bullet) continue;
            bullet.Transform.SetParent(_rotator);
            bullet.Transform.Position = Transform.Position + Angles.DirectionFromUp(360f / bullets.Length * i).At(0) * _moveOutDistance;
        }
        for (int step = 1; step <= GameTime.StepsIn(_transitionTime); step++)
        {
            yield return Wait.Step;
            _rotator.LocalRotation = Heading.OfShot(step * _rotateSpeed * GameTime.StepLength);
        }
        LetGo(bullets);
        callback();
    }
}

/// <summary>A tower of bullets that turns and breathes: out, a rest, in, a rest. It lets none of them go.</summary>
public sealed class Boss60TowerA2PreShotTransition : AHeldTransition, IChecked
{
    /// <summary>Seconds.</summary>
    const float WholeTime = 10, FirstRest = 1;

    [Setting("What turns with the children.")] Transform _parent;
    [Setting("Where each of them stands while they are in.")] Transform[] _posToFollow = [];
    [Setting("Degrees in a physics step.")] float _rotateSpeedPerFrame = 3;
    [Setting("Seconds of the way out, and of the way in.")] float _linearTransitionTime = 2;
    [Setting("Seconds for which they rest at either end.")] float _linearRestTime = 1.5f;
    [Setting("World units from the middle to the outermost of them while they are in.")] float _currentDist = 1.5f;
    [Setting("World units from the middle to the outermost of them while they are out.")] float _maxDist = 6;

    public IEnumerable<string> Check()
    {
        if (_posToFollow.Length == 0) yield return "posToFollow is empty; it has a place for each bullet.";
        if (_currentDist <= 0) yield return $"currentDist is {_currentDist}; it is above 0.";
        if (_linearTransitionTime <= 0) yield return $"linearTransitionTime is {_linearTransitionTime}; it is above 0.";
    }

    protected override IEnumerator<Wait> Run(Held<VlyBullet>[] bullets, Action callback)
    {
        _parent.LocalRotation = Quaternion.Identity;
        int count = Math.Min(bullets.Length, _posToFollow.Length);
        for (int i = 0; i < count; i++) bullets[i].Value?.Transform.SetParent(_parent);
        for (int step = 0; step < GameTime.StepsIn(WholeTime); step++)
        {
            float size = 1 + (_maxDist / _currentDist - 1) * ShareOut(step * GameTime.StepLength - FirstRest);
            for (int i = 0; i < count; i++)
            {
                if (bullets[i].Value is not { IsActive: true } bullet) continue;
                var place = _posToFollow[i].LocalPosition;
                bullet.Transform.LocalPosition = (place.Flat() * size).At(place.Z);
            }
            _parent.LocalRotation *= Heading.OfShot(-_rotateSpeedPerFrame);
            yield return Wait.Step;
        }
    }

    /// <summary>How far they are out, 0 to 1.</summary>
    float ShareOut(float time)
    {
        if (time <= 0) return 0;
        float half = _linearTransitionTime + _linearRestTime;
        float share = MathF.Min(1, time % half / _linearTransitionTime);
        return time % (2 * half) < half ? share : 1 - share;
    }
}
