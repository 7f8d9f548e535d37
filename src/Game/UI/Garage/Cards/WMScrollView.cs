using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The skills of a weapon mod: of an owned one with its levels, of one on sale as it would be when bought.</summary>
public sealed class WMScrollView : Component
{
    [Setting] Scroll _scrollRect;
    [Setting("There are as many as any mod has skills.")] WMCellView[] _cellViews = [];

    public void ShowData(IReadOnlyList<ModSkillData> list) => Show(list, static (cell, skill) => cell.SetData(skill));

    public void ShowDataInShop(IReadOnlyList<ModSkillData> list) => Show(list, static (cell, skill) => cell.SetDataShop(skill));

    /// <summary>Celebrates a skill that has got better.</summary>
    public void UpgradeItemWithLevel(int level)
    {
        if (Array.Find(_cellViews, cell => cell.Object.IsActive && cell.Level == level) is not { } found) return;
        found.Unlock();
        _scrollRect.EnsureVisible((UIRect)found.Transform, 0);
    }

    void Show(IReadOnlyList<ModSkillData> list, Action<WMCellView, ModSkillData> show)
    {
        _scrollRect.NormalPosition = Vector2.One;
        for (int i = 0; i < _cellViews.Length; i++)
        {
            _cellViews[i].Object.SetActive(i < list.Count);
            if (i < list.Count) show(_cellViews[i], list[i]);
        }
    }
}
