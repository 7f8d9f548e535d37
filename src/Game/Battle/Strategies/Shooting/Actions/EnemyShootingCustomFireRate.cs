namespace Drellix.Game.Battle.Strategies;

/// <summary>Has a rate of fire of its own, and begins each run with a whole delay.</summary>
public sealed class EnemyShootingCustomFireRate : AShootingAction
{
    [Setting("Seconds between two shots.")] float _delayBetween = 1;
    [Setting("Seconds of warning.")] float _playWarningEffectTime = 0.9f;

    protected override float Delay => _delayBetween;

    protected override float WarningTime => _playWarningEffectTime;

    public override IEnumerable<string> Check()
    {
        foreach (var mistake in base.Check()) yield return mistake;
        if (_delayBetween <= 0) yield return $"delayBetween is {_delayBetween}; shots need time between them.";
    }

    public override void Execute()
    {
        Rest(_delayBetween);
        base.Execute();
    }
}
