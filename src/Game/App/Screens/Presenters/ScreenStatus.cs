namespace Drellix.Game.App.Screens.Presenters;

public enum ScreenStatus
{
    Opened = 0,
    Closed = 1,

    /// <summary>Covered by another one and still in the order of screens.</summary>
    Hide = 2,
    Destroyed = 3,
}
