namespace Drellix.Game.UI.Garage;

/// <summary>A node button of any map of nodes.</summary>
public abstract class NodeUI : Component
{
    public UIRect RectTrans => (UIRect)Transform;

    /// <summary>Its place on the map.</summary>
    public Vector2 Pos => RectTrans.AnchoredPosition;

    public virtual void Setup(int dataID)
    {
    }
}
