/*
 * Fire deals each gun a pattern that no other gets in that volley and sets _rest. MayBegin then
 * counts _rest down, but only in steps in which no gun is firing, so the pause begins when the
 * longest pattern has ended.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>All guns at once, each with another pattern. Now and then one of them stays silent: stand there.</summary>
public sealed class RandomSMGShotPhase3 : AVolleyAction, IChecked
{
    static readonly int[] _patterns =
        [WagonSMG.V_BULLET_GUN, WagonSMG.THREE_BULLET_GUN, WagonSMG.TEN_ROW_BULLET_GUN, WagonSMG.SEVEN_WAVING_BULLET_GUN];

    [Setting("Four at most.", Required = true)] WagonSMG[] _wagonSmgs = [];
    [Setting("Seconds from the end of a volley to the next.")] float _shotInterval = 1;

    readonly List<int> _left = [];

    /// <summary>Seconds until the next volley, which pass while no gun fires.</summary>
    float _rest;

    protected override int Shots => 1;

    protected override float Delay => _shotInterval;

    protected override int Volleys => -1;

    public IEnumerable<string> Check()
    {
        // Each gun takes a pattern out of _left, which would be empty for a fifth one.
        if (_wagonSmgs.Length > _patterns.Length) yield return $"it has {_wagonSmgs.Length} guns, but {_patterns.Length} patterns.";
    }

    /// <summary>
    /// MayBegin keeps the pause itself; a rest from here would come on top of it.
    /// </summary>
    protected override float RestAfter(int volleys) => 0;

    protected override bool MayBegin()
    {
        if (!Array.Exists(_wagonSmgs, static gun => gun.IsShotting)) _rest -= GameTime.StepLength;
        return _rest <= 0;
    }

    /// <summary>
    /// The next run should not wait for what was left of this pause.
    /// </summary>
    protected override void OnStopped() => _rest = 0;

    protected override void Fire(int shot)
    {
        _rest = _shotInterval;
        _left.Clear();
        _left.AddRange(_patterns);
        // A negative number fits no gun, so in half of the volleys none stays silent: with four
        // guns it goes from -4 to 3.
        int silent = World.Random.Range(-_wagonSmgs.Length, _wagonSmgs.Length);
        for (int i = 0; i < _wagonSmgs.Length; i++)
        {
            int pattern = World.Random.Pick(_left);
            _left.Remove(pattern);
            if (i != silent) _wagonSmgs[i].Shot(pattern);
        }
    }
}
