/*
 * Reveals the cells in the order of the layout, with a pause before each one. ShowAnim starts the
 * routine; a tap goes through the base class to ForceShow instead.
 */
namespace Drellix.Game.UI.Home;

/// <summary>One cell after the other.</summary>
public sealed class LinearGroupAnim : AGroupForceAnim
{
    [Setting("Seconds from one cell to the next.")] float _gapTime = 0.1f;

    public override void ShowAnim() => StartRoutine(ShowInTurn());

    protected override void InitAnim()
    {
        foreach (var cell in _groupLayout.ActiveData) cell.InitAnim();
    }

    protected override void ForceShow()
    {
        foreach (var cell in _groupLayout.ActiveData) cell.ForceShow();
    }

    IEnumerator<Wait> ShowInTurn()
    {
        // The pause comes before the first cell too: at 0.1 seconds, the fifth starts after about
        // 0.5. An empty group is complete at once.
        for (int i = 0; i < _groupLayout.ActiveData.Count; i++)
        {
            yield return Wait.Seconds(_gapTime);
            _groupLayout.ActiveData[i].ShowAnim();
        }
        IsComplete = true;
    }
}
