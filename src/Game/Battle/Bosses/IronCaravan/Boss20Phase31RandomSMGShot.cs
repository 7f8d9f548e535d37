namespace Drellix.Game.Battle.Bosses;

/// <summary>One gun after the other, never the same one twice, each with seven shots that wave.</summary>
public sealed class Boss20Phase31RandomSMGShot : BossExecuteAction
{
    [Setting(Required = true)] WagonSMG[] _wagonSmgs = [];
    [Setting("Seconds from one shot to the next.")] float _shotInterval = 0.8f;
    [Setting] int _shotTimes = 5;

    protected override IEnumerator<Wait> Work()
    {
        int gun = World.Random.Range(0, _wagonSmgs.Length);
        for (int i = 0; i < _shotTimes; i++)
        {
            yield return Wait.StepSeconds(_shotInterval);
            _wagonSmgs[gun].Shot(WagonSMG.SEVEN_WAVING_BULLET_GUN);
            if (_wagonSmgs.Length > 1) gun = (gun + World.Random.Range(1, _wagonSmgs.Length)) % _wagonSmgs.Length;
        }
    }
}
