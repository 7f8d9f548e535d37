using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Home;

/// <summary>Shows the badge of a rank, one at a time.</summary>
public sealed class RankUpGroup : Component
{
    [Setting("A badge for each rank.")] RankUpAnim[] _rankUpAnims = [];
    [Setting("Played with each badge.")] Sparks? _particleSystem;

    RankUpAnim? _currentAnim;

    /// <summary>The badge of an account level, from 1. Badges count from 0, as everywhere.</summary>
    public void SetAccountLevel(int level) => SetInfo(AccountLevelIconSO.RankOf(level), level - 1);

    public void SetInfo(int index, int level)
    {
        if (_currentAnim.IsAlive()) _currentAnim.Object.Destroy();
        _currentAnim = World.Content.Make(_rankUpAnims[index].Object, Transform).Get<RankUpAnim>()!;
        _currentAnim.SetLevel(level);
        _currentAnim.PSystem = _particleSystem;
    }

    public void PlayAnim()
    {
        _currentAnim?.Play();
        AudioManager.Play2DSfx("accomplish");
    }
}
