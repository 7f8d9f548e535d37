namespace Drellix.Game.UI.Home;

/// <summary>A cell of a group. It shows one kind of record and can be revealed.</summary>
public abstract class ADataInfo : Component
{
    /// <summary>The kind of data that it shows.</summary>
    public abstract string Type { get; }

    /// <summary>As it is before it is revealed.</summary>
    public abstract void InitAnim();

    public abstract void ShowAnim();

    /// <summary>Shown at once, without its animation.</summary>
    public abstract void ForceShow();

    public abstract void ShowInfo(Data data);
}
