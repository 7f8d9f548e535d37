namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets a ring of guns turn faster and faster. It keeps its last speed.</summary>
public sealed class BossRotateAction : ARoutineAction
{
    /// <summary>Seconds of half a kick: they fire faster from now on.</summary>
    const float RecoilTime = 0.05f;

    [Setting] Rotator _rotator;
    [Setting("Times that it gets faster, at once and after each interval.")] int _times = 5;
    [Setting("Share of its speed.")] float _addPerTimes = 0.2f;
    [Setting("Seconds.")] float _delayBetween = 5;
    [Setting] TweenGun[] _tweenGuns = [];

    protected override IEnumerator<Wait> Work()
    {
        foreach (var gun in _tweenGuns) gun.UpdateTime(RecoilTime);
        _rotator.SpeedUp();
        _rotator.IncreaseSpeed(_addPerTimes);
        for (int i = 1; i < _times; i++)
        {
            yield return Wait.StepSeconds(_delayBetween);
            _rotator.IncreaseSpeed(_addPerTimes);
        }
    }
}
