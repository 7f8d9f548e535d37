namespace Drellix.Game.UI.Home;

/// <summary>The badge of a rank, with the level that brought it.</summary>
public sealed class RankUpAnim : SkeletalAnimation
{
    [Setting("Clip that it plays.")] string animation = "RankUp";
    [Setting] TextWidget _lvTMP;

    /// <summary>Played along with the badge.</summary>
    public Sparks? PSystem { get; set; }

    public void SetLevel(int level) => _lvTMP.Write(level);

    public override void Play() => SetAnim(animation, false);

    public override void SetAnim(string animName, bool loop)
    {
        OnStart();
        base.SetAnim(animName, loop);
    }

    protected override void OnStart() => PSystem?.Play();
}
