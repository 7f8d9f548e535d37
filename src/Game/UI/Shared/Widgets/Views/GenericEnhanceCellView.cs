/*
 * Spreads consecutive records of the list over the places of the row, and hides the places for
 * which no record is left.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>A row of a list with several records side by side.</summary>
public abstract class GenericEnhanceCellView<T> : ListCell
{
    [Setting("Its places, from left to right.")] AEnhanceItemView<T>[] _enhanceItemViews = [];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        for (int i = 0; i < _enhanceItemViews.Length; i++)
        {
            var view = _enhanceItemViews[i];
            // With three places, a first index of 3 and five records, the first two places are
            // filled and the third is hidden.
            bool isFilled = firstIndex + i < data.Count;
            view.Object.SetActive(isFilled);
            if (isFilled) view.SetData((T)data[firstIndex + i]);
        }
    }

    public override void Refresh()
    {
        // A hidden place may hold no record, or one from an earlier use of the row, so it is
        // passed over.
        foreach (var view in _enhanceItemViews)
            if (view.Object.IsActive) view.UpdateUI();
    }
}
