/*
 * Shows one supplement map at a time with its name, dot and arrows. The arrows only turn the
 * pages; SupplementScreenPresenter hears of the new page and calls ShowPage, which brings the rest
 * into line.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Maps of what a building can add, to swipe through.</summary>
public class SupplementScreenView : BaseView
{
    [Setting("Its pages are the maps.")] public Pages ParentPanel { get; private set; }
    [Setting("One on each page.")] MapSupplementNodeView[] _mapList = [];
    /// <summary>
    /// Read with the same index as the maps, so it needs one term for each of them, in the same
    /// order.
    /// </summary>
    [Setting("The name of each map.", Names = "Term")] string[] _mapNameTerms = [];
    [Setting] TextWidget _nameMapTMP;
    [Setting] ScrollBarVisual? _dots;
    [Setting] Button _previousBtn;
    [Setting] Button _nextBtn;
    [Setting] public Button CloseBtn { get; private set; }

    public IReadOnlyList<MapSupplementNodeView> MapList => _mapList;

    public void ShowPage(int page, FacilityType facility)
    {
        _mapList[page].ShowMap(facility);
        _nameMapTMP.Text = LocalizationManager.GetTranslation(_mapNameTerms[page]);
        _dots?.ChooseTab(page);
        // With 3 maps, page 0 turns off the previous arrow and page 2 the next one.
        _previousBtn.IsOff = page == 0;
        _nextBtn.IsOff = page == _mapList.Length - 1;
    }

    protected override void OnViewCreated()
    {
        base.OnViewCreated();
        _previousBtn.OnClick.Add(() => ParentPanel.Turn(ParentPanel.Page - 1));
        _nextBtn.OnClick.Add(() => ParentPanel.Turn(ParentPanel.Page + 1));
    }
}
