/*
 * Fills a card from an offer record, choosing its artwork by chapter for chapter offers and by
 * package for the others. Show keeps the record, and both the tap and the clock read it later.
 * ShowTimeLeft runs from Show and again whenever the card is enabled, so the countdown is set up
 * anew from the stored end time.
 */
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>An offer with its picture, and a clock where its time runs out. A tap presents it.</summary>
public sealed class DrawerOffer : Component
{
    [Setting] Button _button;
    [Setting] Image _picture;
    [Setting] TextWidget _title;
    [Setting("The time that is left.")] TextTimeCountDown _note;
    [Setting("By package.", Names = "Icon")] string[] _pictures = [];
    [Setting("Of the pictures, in canvas units.")] float[] _sizes = [];
    [Setting("In place of a picture, by chapter.", Names = "Icon")] string[] _lands = [];
    [Setting("Behind the picture of a chapter.")] Panel _sky;
    [Setting("By chapter.")] Paint[] _skies = [];
    [Setting("What it holds; may be missing.")] PackageResourceGroup? _contents;

    [Inject] readonly PackageOffers _packages;
    [Inject] readonly SpecialIAPHandler _handler;
    [Inject] readonly PackageBlueprint _table;
    [Inject] readonly IAPManager _store;

    IAPRecordModel? _offer;

    public void Show(IAPRecordModel offer)
    {
        _offer = offer;
        bool isChapter = offer.ID == PackageOffers.ChapterCompletion;
        _picture.Icon = isChapter ? Nearest.At(_lands, offer.SubID) : Nearest.At(_pictures, offer.ID);
        _sky.Object.SetActive(isChapter);
        if (isChapter) _sky.Fill = Nearest.At(_skies, offer.SubID);
        // One number gives both sides, so the picture is square; it goes by the offer's ID even
        // for chapters.
        _picture.Rect.SizeDelta = new Vector2(Nearest.At(_sizes, offer.ID));
        _title.Text = _packages.NameOf(offer);
        _contents?.Show(_store.ContentsOf(new Offer((OfferKind)offer.ID, offer.SubID)));
        ShowTimeLeft();
    }

    /// <summary>
    /// The offer is read at the tap, so a reused card presents its latest one; Show must have run
    /// before.
    /// </summary>
    protected override void OnCreated() => _button.OnClick.Add(() => _packages.Present(_offer!));

    /// <summary>The clock stands still while nobody sees it.</summary>
    protected override void OnEnabled() => ShowTimeLeft();

    void ShowTimeLeft()
    {
        // Enabled before the first Show, the card has no offer to time yet.
        if (_offer is null) return;
        long end = _handler.GetEndTimeOfDynamicPack(_offer.ID, _offer.SubID);
        // Without an end time, or with a package exempt from time limits, the note is hidden and
        // no countdown is set up.
        bool isTimed = end > 0 && !_table[_offer.ID].IsNoTimePenalty();
        _note.Object.SetActive(isTimed);
        if (!isTimed) return;
        _note.Setup(end, "", () => _note.SetTextTimeLeft(ScriptLocalization.last_chance));
        _note.StartCountDown();
    }
}
