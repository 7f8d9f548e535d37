namespace Drellix.Game.App.Screens.Presenters;

/// <summary>Fills a view and answers it.</summary>
public interface IUIPresenter
{
    void SetView(IUIView viewInstance);
}
