/*
 * Offers the pack of one chapter, and counts down to its end when the table sets a time limit.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>The offer for a chapter that was won. Its time runs out.</summary>
[PopupInfo("PackageChapterCompletion", isCloseWhenTapOutside: true)]
public sealed class PackageChapterCompletionPresenter(SignalBus signalBus, PackageBlueprint packages)
    : BasePackagePresenter<ChapterCompletionModel>(signalBus)
{
    readonly AutoCountdownTimer _countdown = new(int.MaxValue, int.MaxValue, int.MaxValue);

    /// <summary>
    /// Needs the model, so it can't be read before there is one. The chapter tells the offers of
    /// this pack apart.
    /// </summary>
    protected override Offer Offer => new(OfferKind.ChapterCompletionPack, Model!.chapter);

    public override void Dispose()
    {
        _countdown.Dispose();
        base.Dispose();
    }

    protected override void BindData(ChapterCompletionModel model)
    {
        base.BindData(model);
        // Chapters count from 0, so chapter 2 is shown as 3.
        View.TitleTMP.Text = View.World.Texts.Format("chapter_pack_x", model.chapter + 1);
        int id = (int)Offer.Kind;
        bool isTimed = !packages[id].IsNoTimePenalty();
        View.TimeGo!.Object.SetActive(isTimed);
        if (!isTimed) return;
        long end = _specialIAPHandler.GetEndTimeOfDynamicPack(id, model.chapter);
        // Written at once, so the label doesn't wait for the countdown's first call.
        ShowLeft(end - TimeUtils.GetCurrentTimestampInSeconds());
        _countdown.StartCountDownFromTimestamp(end, ShowLeft);
    }

    /// <summary>
    /// An offer that isn't found ends at 0, which also leads to the last chance text.
    /// </summary>
    void ShowLeft(long seconds) => View.TimeTMP!.Text = seconds > 0 ? TimeUtils.GetTimeLeftText(seconds) : ScriptLocalization.last_chance;
}
