/*
 * Keeps a row of stage items that LoadData fills and Choose marks and scrolls to, so LoadData has
 * to come first.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>The stages of a mission side by side. The chosen one is always in sight.</summary>
public sealed class LevelScrollView : Component
{
    const float SlideTime = 0.2f;

    [Setting] Scroll _scroller;
    [Setting] SceneObject _template;
    [Setting("Holds the stages.")] UIRect _row;

    readonly List<LevelItemView> _items = [];

    public void LoadData(int count, int reached)
    {
        while (_items.Count < count) _items.Add(World.Content.Make(_template, _row).Get<LevelItemView>()!);
        // Surplus items are hidden and kept for reuse. With reached at 2, items 0 and 1 are won, 2
        // is open and the rest are locked.
        for (int i = 0; i < _items.Count; i++)
        {
            _items[i].Object.SetActive(i < count);
            _items[i].SetData(i, i <= reached, i < reached);
        }
    }

    public void Choose(int level)
    {
        for (int i = 0; i < _items.Count; i++) _items[i].Choose(i == level);
        // The position is read a frame later, when items just added or shown can have their place.
        Later(Wait.NextFrame, () => _scroller.MoveToNormal(_scroller.NormalPositionOf((UIRect)_items[level].Transform), SlideTime));
    }
}
