namespace Drellix.Game.UI.Home;

/// <summary>Shows a list of mixed records as a group of cells and reveals them: ShowRewards, then InitAnim, then ShowAnim.</summary>
public sealed class AdvanceGroup : Component
{
    [Setting("Left out, the one on its own node.")] AGroupAnim? _groupAnim;
    [Setting("Left out, the one on its own node.")] AGroupLayout? _groupLayout;

    AGroupAnim Anim => _groupAnim ??= Get<AGroupAnim>()!;

    AGroupLayout Layout => _groupLayout ??= Get<AGroupLayout>()!;

    public void ShowRewards(List<Data> rewards) => Layout.ShowGroupInfo(rewards);

    public void InitAnim() => Anim.Init();

    public void ShowAnim() => Anim.ShowAnim();

    /// <summary>Takes the place of an earlier one.</summary>
    public void SetCompleteAction(Action action) => Anim.CompleteAction = action;

    protected override void OnCreated() => Anim.SetGroupLayout(Layout);
}
