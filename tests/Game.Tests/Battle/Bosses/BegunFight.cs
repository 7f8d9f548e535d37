using static Drellix.Game.Tests.Battle.Bosses.BossFightTests;

namespace Drellix.Game.Tests.Battle.Bosses;

/// <summary>A boss who has begun, and a squad that does not fire.</summary>
public abstract class BegunFight : IDisposable
{
    private protected readonly BattleRun _battle;
    private protected readonly BaseEnemy _boss;

    private protected BegunFight(int level, string boss)
    {
        _battle = new BattleRun(player => WinLevelsBelow(player, level), $"Level_{level}");
        _boss = EnterArena(_battle, boss);
        _battle.HoldFire();
        _battle.Run(2);
    }

    public void Dispose() => _battle.Dispose();
}
